import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';

const PictureRoom = createContext({ isKept: false, keep() {} });

/** Holds a form, whose texts start at one edge: as soon as one field has a picture, all keep its room. */
export function OneEdge({ children }: { children: ReactNode }) {
  const [isKept, setIsKept] = useState(false);
  return <PictureRoom value={{ isKept, keep: () => setIsKept(true) }}>{children}</PictureRoom>;
}

/** Whether a field keeps room for a picture. */
export function usePictureRoom(hasPicture: boolean) {
  const { isKept, keep } = useContext(PictureRoom);
  useLayoutEffect(() => {
    if (hasPicture && !isKept) keep();
  }, [hasPicture, isKept, keep]);
  return hasPicture || isKept;
}
