import { registerRootComponent } from 'expo';

import { loadFonts } from '../src/platform/fonts';
import { FieldsPage } from './fields';

loadFonts();
registerRootComponent(FieldsPage);
