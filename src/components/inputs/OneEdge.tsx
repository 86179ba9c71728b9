import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';

const PictureRoom = createContext({ isKept: false, setLead(_: (last: number) => number) {} });

/** Holds a form, whose texts start at one edge: where half of the fields have a picture, the others keep its room. */
export function OneEdge({ children }: { children: ReactNode }) {
  /** by how many the fields with a picture outnumber those without */
  const [lead, setLead] = useState(0);
  return <PictureRoom value={{ isKept: lead >= 0, setLead }}>{children}</PictureRoom>;
}

/** Whether a field keeps room for a picture. */
export function usePictureRoom(hasPicture: boolean) {
  const { isKept, setLead } = useContext(PictureRoom);
  useLayoutEffect(() => {
    const vote = hasPicture ? 1 : -1;
    setLead((last) => last + vote);
    return () => setLead((last) => last - vote);
  }, [hasPicture, setLead]);
  return hasPicture || isKept;
}
