import './src/Native/install';
import './src/entry';
