/**
 * Holds the English licence agreement, again as articles and a separate date line that
 * LegalTexts.ts puts together for each platform. Article 2 clause 7 makes the language that the
 * user saw the binding one, so no translation is a mere aid: a change of meaning here has to be
 * made in the other languages too. Articles and clauses are numbered as in the German text, which
 * lets the two be compared clause by clause. “Agree” and “Inquiries” point to labels in the app
 * and go stale if those are renamed. A backtick or `${` in the wording would need escaping.
 */
export const licence = `Software End User License Agreement
This Software End User License Agreement (the “Agreement”) is made between you and Norvek and sets out the terms on which you may use the app “Norvek | Quellin”. Please read it before you use the app. If you do not agree to it, do not use the app, and delete it from your phone.

Article 1 (Definitions)
In this Agreement, the following words have the following meanings.
(1) “Software” means the app “Norvek | Quellin” for smartphones, with the texts, pictures, sounds and data in it or downloaded through it, and every later version of it that Norvek provides.
(2) “Product” means an earphone, headphone, neckband or speaker of the Norvek brand that the Software supports.
(3) “Firmware” means the software that is built into a Product and makes it work, with its voice guidance and every later version that Norvek provides.
(4) “Services” means the online services that the Software uses, whether Norvek or another company runs them.

Article 2 (Application)
1. This Agreement applies to every use of the Software. You accept it by tapping “Agree” when the Software shows it to you.
2. As long as you keep to this Agreement, Norvek grants you, free of charge, a non-exclusive and non-transferable right to install the Software on smartphones that you own or control, and to use it there with your Products for your personal purposes.
3. Norvek grants you the same right to use the Firmware, but only in the Product for which it was made. Unlike the right to use the Software, it is bound to the Product: if you pass the Product on to another person, it passes to that person as well.
4. This Agreement also applies when you use the Software with a Product that belongs to another person. Change the settings of such a Product only if that person agrees.
5. Some functions need access to parts of your smartphone, such as Bluetooth, location, camera, microphone or notifications. You decide on your smartphone whether to allow it. Without it, the functions concerned do not work.
6. If you are a minor under the law of the place where you live, you may use the Software only with the consent of your parent or guardian.
7. Norvek provides this Agreement in several languages. The version that the Software showed you when you agreed is the one that applies to you.

Article 3 (Amendment)
1. Norvek may amend this Agreement where the law, the Software or the Services change, or where there is another good reason for it.
2. Norvek publishes an amended Agreement with a new version of the Software, which shows it to you when you next start it. The amended Agreement applies to you once you have agreed to it.
3. If you do not agree to an amended Agreement, you cannot go on using the Software. The functions of your Product that work without the Software are not affected.

Article 4 (Restrictions of Use)
1. You may not do any of the following, except where the law gives you a right to do it that an agreement cannot take away.
(1) Copy, change or adapt the Software or the Firmware beyond what this Agreement allows.
(2) Decompile or disassemble the Software or the Firmware, or try in any other way to obtain its source code.
(3) Sell, rent, lend, sublicense or distribute the Software or the Firmware, or make it available to others over a network.
(4) Remove or alter copyright notices, trademarks or other marks of ownership in the Software or the Firmware.
(5) Install altered Firmware in a Product, get around security measures, or disturb the operation of the Services.
(6) Use the Software in a way that breaks the law or violates the rights of others, for example by following where another person is, or by recording or photographing a person, without that person’s consent.
2. Use the Software and your Product with care for yourself and your surroundings. Do not operate the Software while you are driving or cycling. Do not rely on the ambient sound functions of a Product to hear traffic, warnings or announcements. Listening at high volume for a long time can damage your hearing, also when you have raised the volume through the equalizer.

Article 5 (Intellectual Property)
1. The Software and the Firmware are licensed to you, not sold. All copyrights, patents, trademarks and other rights in them belong to Norvek or to those who have licensed them to Norvek, and you receive no rights other than those stated in this Agreement.
2. The soundscapes and other sounds that you play or download through the Software are for your own listening. You may not record, publish or perform them, or use them in works of your own.
3. This Agreement gives you no right to use the names, logos or trademarks of Norvek or of others.
4. If you send Norvek suggestions about the Software or a Product, Norvek may use them without restriction and without payment to you.
5. Some parts of the Software and the Firmware are provided by others under licenses of their own, including open source licenses. Those licenses apply to these parts and take precedence over this Agreement.

Article 6 (No Warranty and Limits of Liability)
1. The Software, the Firmware provided through it and the Services of Norvek are provided free of charge and as they are. As far as the law permits, Norvek does not warrant that they are free of defects, fit for a particular purpose, or available at all times. The warranty that you received with your Product remains as it is.
2. Which functions you can use depends on your Product, its Firmware, your smartphone, its operating system and the country you are in. Norvek does not warrant that the Software works with every smartphone or together with every other app.
3. The places that the Software shows for a Product are the places where your smartphone was when it recorded them, and may be inaccurate or missing. The alert for a Product left behind may come late, come without cause or not come at all. Norvek does not warrant that you will find a Product again with the help of the Software.
4. Norvek is not responsible for the services, apps and websites of other companies that you reach through the Software, such as maps, music services and voice assistants. The terms of those companies apply to them.
5. If Norvek causes damage to you in connection with the Software, the Firmware or the Services through negligence that is not gross, it is liable only for the direct damage that ordinarily results from it, and only up to the price that you paid for the Product concerned. In this case it is not liable for lost profits, for lost data, or for damage that arose from special circumstances.
6. Clause 5 does not apply to damage that Norvek causes intentionally or through gross negligence, or to death or personal injury. Nothing in this Agreement excludes or limits a liability that the law does not allow to be excluded or limited. If you are a consumer, your rights under the law remain unaffected.

Article 7 (Internet Connection)
1. Some functions of the Software need an internet connection, among them firmware updates, the download of soundscapes, maps, manuals, and the measurement of your ears for 360 Reality Audio. You provide the connection and bear its cost. Downloads can be large, and mobile data can be expensive, above all abroad, so Norvek recommends Wi-Fi.
2. The photos for the measurement of your ears are processed by a Service of another company, whose terms apply to it. If you do not want this, do not use the measurement. All other functions work without it.
3. Norvek may change, interrupt or end a Service, for example for maintenance or when the company that provides it ends it. Where this is planned and affects you noticeably, Norvek gives notice of it in good time in the Software or on its website.
4. How personal data is handled is described in the Privacy Policy, which you can read in the Software at any time.

Article 8 (Software Updates)
1. Norvek may provide new versions of the Software through the app store from which you obtained it, to correct faults, to improve security, or to add, change or remove functions. Depending on the settings of your smartphone, they are installed automatically. Norvek is not obliged to provide new versions, except where the law requires it.
2. Older versions of the Software may stop working with newer Products, Firmware, operating systems or Services. A newer version of the Software may in turn need a newer version of the operating system. Please keep both up to date.
3. Norvek is not obliged to support every Product and every version of an operating system without limit. When support for a Product is to end, the Software tells you so in advance. You may go on using the Software with that Product afterwards, but Norvek does not guarantee that it works.

Article 9 (Firmware Updates)
1. The Software checks whether newer Firmware exists for the Product that is connected, and offers it to you. You decide whether and when to install it. Some functions of the Software, or the Software as a whole, may however not be usable with a Product until its Firmware has been updated.
2. Before an update, read the cautions that the Software shows, and follow them until the update is complete. An update that is interrupted may leave a Product unable to work until the update is repeated or the Product is repaired. If this happens because the cautions were not followed, the warranty for your Product may not cover the repair.
3. An update may change the functions, the sound or the settings of a Product, and cannot be undone. Norvek recommends that you note settings that matter to you beforehand.
4. Install only Firmware that the Software offers for your Product. If a Product does not work correctly after an update, follow the steps in the FAQ or the user manual. If these do not help, contact Norvek through “Inquiries” in the menu of the Software.

Article 10 (Measures on a Breach)
1. If you seriously breach this Agreement, in particular Article 4, or do not remedy a breach within a reasonable time after Norvek has asked you to, Norvek may end this Agreement and your right to use the Software. As long as the breach continues, Norvek may also block your access to its Services. Its right to claim compensation for damage remains unaffected.
2. You may end this Agreement at any time by deleting the Software from all your smartphones. You must also delete it when Norvek has ended this Agreement. Settings and records that the Software keeps on your smartphone are lost when you delete it.
3. After this Agreement has ended, you may go on using the Firmware that is installed in your Product. Articles 4, 5, 6, 11 and 12 continue to apply.

Article 11 (Severability)
If a provision of this Agreement is invalid or cannot be enforced, in whole or in part, the other provisions remain in force. The provision concerned is then replaced by what the law provides.

Article 12 (Governing Law and Jurisdiction)
1. This Agreement is governed by the laws of Japan. The United Nations Convention on Contracts for the International Sale of Goods does not apply.
2. If you are not satisfied with the Software, please contact Norvek first, through “Inquiries” in the menu of the Software, so that a solution can be found without a court.
3. The Tokyo District Court has exclusive jurisdiction in the first instance over disputes arising from this Agreement.
4. If you are a consumer, this Article does not take from you the protection of the mandatory laws of the country where you live, or the right to bring and defend a case before the courts that are competent there.`;

/**
 * Ends the agreement on both platforms. On iOS the result runs: articles, two line breaks,
 * `appStoreTerms`, four line breaks, this sentence, one line break; on Android the four breaks
 * follow the articles directly. Were the sentence part of `licence`, it would stand in the middle
 * of the iOS text, before the App Store terms. The day is written out in each language's own file
 * and not derived from a shared value, so moving it means editing them all, or users would be told
 * different days. The string is in single quotes, so a straight apostrophe would need escaping.
 */
export const licenceDate = 'This Agreement applies from December 26, 2026.';
