import { getColor } from '../Logics/Theme/Theme';

/** Read while a header draws, so that it follows the theme. */
export const defaultHeaderStyle = () => ({ backgroundColor: getColor('$headerColor') });
export const deviceHomeHeaderStyle = () => ({ backgroundColor: getColor('$backgroundPrimary') });
