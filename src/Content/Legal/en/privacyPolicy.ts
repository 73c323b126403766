/*
 * Supplies the English privacy policy as one ready-made string, with the maker's name and support
 * address filled in from the shared maker object. Both values are read once, while the module
 * loads, so the export is a finished string and not a function. A later change to maker does not
 * reach it. The Spanish policy is built from the same two fields, so an edit to maker changes both
 * languages together, while a change to the wording has to be made in each.
 */
import { maker } from '../maker';

/**
 * The text between the backticks is kept character for character. It starts right after the
 * opening backtick so that the string has no blank first line, and indenting the paragraphs to
 * match the code would put those spaces into the policy. Line breaks are the structure: one ends a
 * heading or list item, and an empty line separates sections. A literal backtick, a backslash or a
 * dollar sign followed by an opening brace would need escaping here.
 */
export const privacyPolicy = `Privacy Policy

${maker.name} (“we”) respects your privacy. This policy explains which data the app “Norvek | Quellin” (the “App”) handles, why it does so, and what choices you have.

1. Scope of this policy
This policy applies to the App on Android and iOS. It does not apply to our websites, or to the apps and services of other companies that you open from the App. These have policies of their own. Norvek is responsible for the processing of data that this policy describes, unless it names another company.

2. Data collected and purposes of use
You need no account, and the App does not ask for your name or contact details. It handles three kinds of data.
(1) Information about your phone
Operating system and its version, language code, country or region, and time zone. The App uses it to appear in your language and to offer what is available in your country. If you agreed to data sharing, we also use it to find out on which phones the App needs improvement.
(2) Current location
If you turn on Product Locator, the App records where your phone is when your product connects, disconnects, moves out of range or comes back, also while the App runs in the background. This lets you find the product again. The records stay on your phone and are not sent to us. Older versions of Android also ask you to allow access to your location before the App can search for Bluetooth devices. The App does not record your location for that purpose.
(3) Use of the App’s functions
If you agreed to data sharing, we receive usage statistics: the model of your product, the functions and settings that you use, such as noise cancelling, the equalizer and timers, and the words that you search for in the FAQ. We use them to see which functions are helpful and which are hard to use, and to improve our apps and products. We do not collect names, contact details, locations, photos or recordings with them. Please do not enter such details in the FAQ search.

3. Legal basis
We collect usage statistics only with your consent. The App uses your location, camera and microphone only for functions that you choose, and only after you have allowed it on your phone. The camera serves to take photos of your ears and to read equalizer settings from a 2D code, the microphone to test how you sound in calls. We process other data where the App could not provide the function that you asked for without it, or where the law requires it. If you refuse or withdraw your consent to data sharing, all functions of the App remain available to you.

4. Transfer of data to third parties
We do not sell your data. It reaches others only in these cases:
• An analytics service provider stores and evaluates usage statistics for us. It assigns a random identifier to each installation of the App.
• If you have your ears measured for 360 Reality Audio, the photos of your ears and your country code are sent to Rudi’s server, which calculates your measurement data. We do not store, analyze or use the photos. Rudi handles them in accordance with its own terms.
• If you then optimize a music app, your measurement data is placed on the server for that app to fetch, under an identifier calculated from the Bluetooth address of your product. The music app receives no photos.
• When you look at a saved location on a map, the map service receives that location. Google’s map also reports to Google its use and its crashes, with details of the phone, whatever you chose under “Data Sharing”.
• When the App reads a 2D code or finds your face, software by Google evaluates the pictures on your phone. On iPhones, it reports to Google how it is used and how well it works, with a random identifier and details of the phone, whatever you chose under “Data Sharing”. It sends no pictures.
• When the App downloads updates or other content, the server receives your IP address, as with any internet connection.
• We disclose data where the law obliges us to.
The companies named here may process data outside your country. Where the law requires it, we protect such transfers by suitable agreements.

5. Security
The App sends data over encrypted connections. Data on your phone is protected by the phone’s own security functions, so please use a screen lock. Only those who need the usage statistics for their work have access to them. If data that we hold about you should become known to others in spite of these measures, we inform you and the authorities as the law requires.

6. Retention period
We keep usage statistics only as long as the purposes in section 2 require, and then delete them or make them fully anonymous. Saved locations and settings stay on your phone until they are replaced or you delete the App. Photos of your ears are deleted from your phone when the App next starts. Measurement data on the server stays there until a later measurement replaces it or you ask us to have it deleted. A recording made in Call Testing never leaves your phone, and the next one replaces it.

7. Children
The App is not directed at children. If you are under 16, or under the age at which you can give consent yourself in your country, please ask a parent or guardian to decide about data sharing for you. If we learn that we have received a child’s data without the required consent, we delete it.

8. Your rights
You can withdraw your consent at any time in the App’s menu under “Data Sharing”, and turn off the recording of locations under “Product Locator”. Depending on the law that applies to you, you may also ask us for access to your data, for its correction, deletion or transfer to another provider, or for a restriction of its use, and you may object to its use. As usage statistics do not show who you are, we may need further information from you to find yours. We answer requests free of charge and within one month, unless the law allows more time for a difficult request.

9. Contact
For questions about this policy, and to exercise your rights, please contact us through our support website:
${maker.supportSite}

10. Data protection authorities
If you believe that we handle your data unlawfully, you may complain to the data protection authority of the place where you live or work, or where the matter arose. We would be glad if you gave us the chance to help you first.

11. Customers in California
If you live in California, you have the right to know which personal information we collect, use and disclose, to have it corrected or deleted, and not to be treated worse for using these rights. Sections 2 and 4 list this information and those who receive it. In the terms of California law, it consists of identifiers, information about your use of an app and, if you use the functions concerned, geolocation data and photos of your ears. We do not sell it, and we do not share it for advertising across different services. You, or a person whom you authorize, can send requests to the contact in section 9.

12. General provisions
We may change this policy when the App or the law changes. The App shows you the new version when you next start it, and asks you again about data sharing. You can read the current version in the App’s menu at any time, under “Privacy Policy”. Where the law requires your consent, we ask for it before we use data that we have already received for a new purpose. If the law of your country gives you further rights, this policy does not limit them.`;
