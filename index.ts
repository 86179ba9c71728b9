import { registerRootComponent } from 'expo';

import { Entrance } from './src/app/Entrance';
import { hearOf } from './src/faults';
import { onUncaught } from './src/platform/uncaught';

onUncaught(hearOf);
registerRootComponent(Entrance);
