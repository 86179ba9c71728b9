/** Writes a record as form fields, in its own order; nested values get bracketed names. */
export function formEncode(fields: object): string {
  return Object.entries(fields)
    .flatMap(([name, value]) => encodeField(name, value))
    .join('&');
}

function encodeField(name: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (value === null) return [`${encodeURIComponent(name)}=`];
  if (value instanceof Date) return encodeField(name, value.toISOString());
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([key, inner]) => encodeField(`${name}[${key}]`, inner));
  }
  return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`];
}
