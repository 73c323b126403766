/** The simulated phone draws itself around the app. */
import 'expo'; // loads the parts of the app that come on first use
import { lateDocuments } from './Content/Legal/documents.web';
import { lateCatalogs } from './Localization/catalogs.web';
import { languageFor, phoneLocale } from './Localization/getMessages';
import { fetchLanguage, isAtHand, provideLateTexts } from './Localization/lateTexts';
import { logDebugError } from './Utils/log';

provideLateTexts(lateCatalogs, lateDocuments);

// Not imported above: the message table takes its language as it loads, and the page reads it at once.
const run = () => require('../simulator/browser/run');

const language = languageFor(phoneLocale());
if (isAtHand(language)) run();
else void fetchLanguage(language).catch(logDebugError).then(run);
