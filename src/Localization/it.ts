// Not translated yet: shows the English texts. A translation replaces this file.
export { en as it } from './en';
