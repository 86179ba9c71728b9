/** How the list marks a booking's status. */
export interface StatusLook {
  text: string;
  fill: string;
  border: string;
}

export function statusLook(status: string): StatusLook {
  if (status === 'POSTED') return { ...waiting, text: 'Verify Status' };
  if (status === 'To Deliver') return { text: status, fill: '#EAF9F0', border: '#27AE60' };
  const isOver = isFailed(status) || status.endsWith('Cancelled');
  return isOver
    ? { text: status, fill: '#FDECEC', border: '#EB5757' }
    : { text: status, fill: 'lightgreen', border: 'green' };
}

/** of a booking that the agent should ask about */
export const waiting = { fill: 'lightblue', border: 'blue' };

export const isFailed = (status: string) => status.toLowerCase() === 'failed';
