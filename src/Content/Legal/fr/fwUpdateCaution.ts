/**
 * Holds the French notice shown around a firmware update as one constant string: a title and seven
 * points, with nothing computed. Line breaks and leading characters are part of the text, so
 * indenting a line would put spaces into the notice. The line that begins with "et jusqu’à" has no
 * ・ because it continues the first point, which is split after the Android time.
 */
export const fwUpdateCaution = `Attention
・La mise à jour peut prendre jusqu’à 30 minutes sur un téléphone Android
et jusqu’à 90 minutes sur un iPhone.
・Rechargez bien le produit et votre téléphone avant de commencer. La mise à jour ne démarre pas si la batterie du produit est faible.
・Gardez le produit près de votre téléphone et laissez cette application ouverte à l’écran jusqu’à la fin de la mise à jour.
・N’éteignez ni le produit, ni votre téléphone, ni sa fonction Bluetooth pendant la mise à jour. Ne placez les écouteurs dans le boîtier de charge et ne les en sortez que lorsque l’application vous le demande.
・N’écoutez pas de musique, ne passez pas d’appels et n’utilisez pas d’autres appareils Bluetooth pendant la mise à jour. Le son du produit peut s’interrompre un moment.
・Si la mise à jour est interrompue, le produit risque de ne pas fonctionner correctement tant que vous ne l’aurez pas relancée. Dans ce cas, suivez les instructions de l’application.
・Certains réglages du produit peuvent revenir à leur valeur par défaut. Une fois la mise à jour terminée, vous ne pouvez pas revenir au firmware précédent.`;
