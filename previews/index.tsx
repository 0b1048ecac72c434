import { registerRootComponent } from 'expo';
import { PreviewsApp } from './PreviewsApp';

registerRootComponent(PreviewsApp);
