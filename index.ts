import { registerRootComponent } from 'expo';

import { Entrance } from './src/app/Entrance';

registerRootComponent(Entrance);
