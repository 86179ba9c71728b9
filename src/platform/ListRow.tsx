import type { ComponentType } from 'react';

/** A phone reads rows as they stand. */
export const ListRow: ComponentType | undefined = undefined;
