import { useState } from 'react';

import { CounterRow } from '../../../components/CounterRow';
import { SheetScreen } from '../../../components/SheetScreen';

/** Counts the party. Nobody is told yet. */
export default function PersonPicker() {
  return (
    <SheetScreen>
      <Counter label="Room" />
      <Counter label="Adults" />
      <Counter label="Children" />
    </SheetScreen>
  );
}

function Counter({ label }: { label: string }) {
  const [count, setCount] = useState(1);
  return (
    <CounterRow
      label={label}
      count={count}
      onLess={count > 0 ? () => setCount(count - 1) : undefined}
      onMore={count < 10 ? () => setCount(count + 1) : undefined}
    />
  );
}
