/**
 * Gives the English cautions for a firmware update as one string that is shown with its line
 * breaks as typed, so the first point runs over two lines and the next ones, each opened by “・”,
 * take one line each; the last line ends without a break.
 */
export const fwUpdateCaution = `Caution
・The update may take up to 30 minutes on an Android phone
and up to 90 minutes on an iPhone.
・Charge the product and your phone well before you start. The update does not start while the product’s battery is low.
・Keep the product close to your phone, and keep this app open on the screen until the update is complete.
・Do not turn off the product, your phone or its Bluetooth function during the update. Put earbuds into the charging case, or take them out of it, only when the app asks you to.
・Do not play music, make calls or use other Bluetooth devices during the update. Sound from the product may stop for a while.
・If the update is interrupted, the product may not work correctly until you perform the update again. Follow the instructions in the app in this case.
・Some settings of the product may return to their defaults. Once the update is complete, you cannot go back to the earlier firmware.`;
