/**
 * Supplies the French end-user licence as two plain strings: the full contract text, and a
 * separate sentence saying from when it applies. Neither is computed from the other and loading
 * the module does nothing but set them, so either can be imported alone. The contract text has no
 * substitutions: names, article numbers and cross-references are all typed by hand and have to be
 * kept in step by hand. The separate sentence uses the word Contrat, which only the opening
 * paragraph of the contract text defines, so it reads correctly only beside that text.
 */
export const licence = `Contrat de licence utilisateur final du logiciel
Le présent contrat de licence utilisateur final du logiciel (le «\u00a0Contrat\u00a0») est conclu entre vous et Norvek et fixe les conditions dans lesquelles vous pouvez utiliser l’application «\u00a0Norvek | Quellin\u00a0». Veuillez le lire avant d’utiliser l’application. Si vous ne l’acceptez pas, n’utilisez pas l’application et supprimez-la de votre téléphone.

Article 1 (Définitions)
Dans le présent Contrat, les termes suivants ont le sens indiqué ci-après.
(1) Le «\u00a0Logiciel\u00a0» désigne l’application «\u00a0Norvek | Quellin\u00a0» pour smartphones, avec les textes, images, sons et données qu’elle contient ou qui sont téléchargés par son intermédiaire, ainsi que toute version ultérieure fournie par Norvek.
(2) Le «\u00a0Produit\u00a0» désigne des écouteurs, un casque, un tour de cou ou une enceinte de la marque Norvek que le Logiciel prend en charge.
(3) Le «\u00a0Firmware\u00a0» désigne le logiciel intégré à un Produit et qui le fait fonctionner, avec son guidage vocal et toute version ultérieure fournie par Norvek.
(4) Les «\u00a0Services\u00a0» désignent les services en ligne qu’utilise le Logiciel, qu’ils soient exploités par Norvek ou par une autre entreprise.

Article 2 (Champ d’application)
1. Le présent Contrat s’applique à toute utilisation du Logiciel. Vous l’acceptez en appuyant sur «\u00a0Accepter\u00a0» lorsque le Logiciel vous le présente.
2. Tant que vous respectez le présent Contrat, Norvek vous accorde gratuitement le droit non exclusif et non transférable d’installer le Logiciel sur des smartphones que vous possédez ou contrôlez et de l’y utiliser avec vos Produits à des fins personnelles.
3. Norvek vous accorde le même droit d’utilisation sur le Firmware, mais uniquement dans le Produit pour lequel il a été conçu. À la différence du droit d’utiliser le Logiciel, ce droit est attaché au Produit\u00a0: si vous cédez le Produit à une autre personne, il lui est également transmis.
4. Le présent Contrat s’applique aussi lorsque vous utilisez le Logiciel avec un Produit appartenant à une autre personne. Ne modifiez les réglages d’un tel Produit qu’avec l’accord de celle-ci.
5. Certaines fonctions doivent accéder à des éléments de votre smartphone, tels que le Bluetooth, la localisation, l’appareil photo, le microphone ou les notifications. Vous décidez sur votre smartphone d’autoriser ou non cet accès. Sans lui, les fonctions concernées sont indisponibles.
6. Si vous êtes mineur selon la loi de votre lieu de résidence, vous ne pouvez utiliser le Logiciel qu’avec l’accord d’un parent ou de votre tuteur.
7. Norvek fournit le présent Contrat en plusieurs langues. La version qui s’applique à vous est celle que le Logiciel vous a présentée lorsque vous l’avez accepté.

Article 3 (Modification)
1. Norvek peut modifier le présent Contrat en cas d’évolution de la loi, du Logiciel ou des Services, ou pour tout autre motif légitime.
2. Norvek publie le Contrat modifié avec une nouvelle version du Logiciel, qui vous le présente à son prochain démarrage. Le Contrat modifié s’applique à vous dès que vous l’avez accepté.
3. Si vous n’acceptez pas un Contrat modifié, vous ne pouvez plus utiliser le Logiciel. Les fonctions de votre Produit qui ne nécessitent pas le Logiciel ne sont pas affectées.

Article 4 (Restrictions d’utilisation)
1. Les actes suivants vous sont interdits, sauf si la loi vous en donne le droit sans qu’un contrat puisse y déroger.
(1) Copier, modifier ou adapter le Logiciel ou le Firmware au-delà de ce que permet le présent Contrat.
(2) Décompiler ou désassembler le Logiciel ou le Firmware, ou tenter d’en obtenir le code source par tout autre moyen.
(3) Vendre, louer, prêter, concéder en sous-licence ou distribuer le Logiciel ou le Firmware, ou les mettre à la disposition de tiers sur un réseau.
(4) Supprimer ou modifier les mentions de droit d’auteur, les marques ou autres mentions de propriété figurant dans le Logiciel ou le Firmware.
(5) Installer un Firmware modifié dans un Produit, contourner des mesures de sécurité ou perturber le fonctionnement des Services.
(6) Utiliser le Logiciel en violation de la loi ou des droits d’autrui, par exemple en suivant la position d’une personne, en l’enregistrant ou en la photographiant sans son consentement.
2. Utilisez le Logiciel et votre Produit en veillant à votre sécurité et à celle de votre entourage. Ne manipulez pas le Logiciel en conduisant ou à vélo. Ne comptez pas sur les fonctions de son ambiant d’un Produit pour entendre la circulation, les avertissements ou les annonces. Une écoute prolongée à volume élevé peut endommager votre audition, y compris lorsque vous avez augmenté le volume au moyen de l’égaliseur.

Article 5 (Propriété intellectuelle)
1. Le Logiciel et le Firmware vous sont concédés sous licence et non vendus. Tous les droits d’auteur, brevets, marques et autres droits qui s’y rapportent appartiennent à Norvek ou à ses concédants, et vous ne recevez aucun autre droit que ceux énoncés dans le présent Contrat.
2. Les environnements sonores et autres sons que vous lisez ou téléchargez au moyen du Logiciel sont destinés à votre écoute personnelle. Vous ne pouvez ni les enregistrer, ni les publier, ni les diffuser en public, ni les utiliser dans vos propres œuvres.
3. Le présent Contrat ne vous donne aucun droit d’utiliser les noms, logos ou marques de Norvek ou de tiers.
4. Si vous adressez à Norvek des suggestions sur le Logiciel ou un Produit, Norvek peut les utiliser sans restriction et sans vous rémunérer.
5. Certaines parties du Logiciel et du Firmware sont fournies par des tiers sous leurs propres licences, notamment des licences open source. Ces licences s’appliquent à ces parties et prévalent sur le présent Contrat.

Article 6 (Absence de garantie et limitation de responsabilité)
1. Le Logiciel, le Firmware fourni par son intermédiaire et les Services de Norvek sont fournis gratuitement et en l’état. Dans la mesure permise par la loi, Norvek ne garantit pas qu’ils soient exempts de défauts, adaptés à un usage particulier ou disponibles à tout moment. La garantie que vous avez reçue avec votre Produit reste inchangée.
2. Les fonctions dont vous disposez dépendent de votre Produit, de son Firmware, de votre smartphone, de son système d’exploitation et du pays où vous vous trouvez. Norvek ne garantit pas que le Logiciel fonctionne avec tous les smartphones ni avec toutes les autres applications.
3. Les lieux que le Logiciel affiche pour un Produit sont ceux où se trouvait votre smartphone lors de leur enregistrement\u00a0; ils peuvent être imprécis ou manquer. L’alerte signalant un Produit oublié peut survenir en retard, sans raison ou ne pas survenir du tout. Norvek ne garantit pas que vous retrouverez un Produit à l’aide du Logiciel.
4. Norvek n’est pas responsable des services, applications et sites Web d’autres entreprises auxquels vous accédez par le Logiciel, tels que les cartes, les services de musique et les assistants vocaux. Les conditions de ces entreprises s’y appliquent.
5. Si Norvek vous cause un dommage en lien avec le Logiciel, le Firmware ou les Services par une négligence qui ne constitue pas une faute lourde, elle ne répond que du dommage direct qui en résulte ordinairement, dans la limite du prix que vous avez payé pour le Produit concerné. Dans ce cas, elle ne répond ni du manque à gagner, ni de la perte de données, ni des dommages nés de circonstances particulières.
6. Le paragraphe 5 ne s’applique ni aux dommages que Norvek cause intentionnellement ou par faute lourde, ni en cas de décès ou de dommage corporel. Aucune disposition du présent Contrat n’exclut ni ne limite une responsabilité que la loi ne permet pas d’exclure ou de limiter. Si vous êtes consommateur, vos droits légaux ne sont pas affectés.

Article 7 (Connexion à Internet)
1. Certaines fonctions du Logiciel nécessitent une connexion à Internet, notamment les mises à jour du firmware, le téléchargement d’environnements sonores, les cartes, les manuels et la mesure de vos oreilles pour 360 Reality Audio. Vous fournissez la connexion et en supportez le coût. Les téléchargements peuvent être volumineux et les données mobiles coûteuses, surtout à l’étranger\u00a0; Norvek recommande donc le Wi-Fi.
2. Les photos servant à mesurer vos oreilles sont traitées par un Service d’une autre entreprise, dont les conditions s’appliquent. Si vous ne le souhaitez pas, n’utilisez pas la mesure. Toutes les autres fonctions sont disponibles sans elle.
3. Norvek peut modifier, interrompre ou arrêter un Service, par exemple pour maintenance ou lorsque l’entreprise qui le fournit y met fin. Lorsque cela est planifié et vous affecte sensiblement, Norvek l’annonce en temps utile dans le Logiciel ou sur son site Web.
4. Le traitement des données personnelles est décrit dans la Politique de confidentialité, que vous pouvez lire à tout moment dans le Logiciel.

Article 8 (Mises à jour du Logiciel)
1. Norvek peut fournir de nouvelles versions du Logiciel par la boutique d’applications où vous l’avez obtenu, afin de corriger des défauts, d’améliorer la sécurité ou d’ajouter, de modifier ou de retirer des fonctions. Selon les réglages de votre smartphone, elles s’installent automatiquement. Norvek n’est pas tenue de fournir de nouvelles versions, sauf si la loi l’exige.
2. Les anciennes versions du Logiciel peuvent cesser de fonctionner avec des Produits, Firmwares, systèmes d’exploitation ou Services plus récents. Une version plus récente du Logiciel peut à son tour exiger une version plus récente du système d’exploitation. Veuillez tenir l’un et l’autre à jour.
3. Norvek n’est pas tenue de prendre en charge sans limite chaque Produit et chaque version d’un système d’exploitation. Lorsque la prise en charge d’un Produit doit prendre fin, le Logiciel vous en informe à l’avance. Vous pouvez ensuite continuer à utiliser le Logiciel avec ce Produit, mais Norvek n’en garantit pas le fonctionnement.

Article 9 (Mises à jour du Firmware)
1. Le Logiciel vérifie s’il existe un Firmware plus récent pour le Produit connecté et vous le propose. Vous décidez de l’installer ou non, et à quel moment. Il se peut toutefois que certaines fonctions du Logiciel, ou le Logiciel dans son ensemble, ne soient pas utilisables avec un Produit tant que son Firmware n’a pas été mis à jour.
2. Avant une mise à jour, lisez les précautions affichées par le Logiciel et respectez-les jusqu’à la fin de celle-ci. Une mise à jour interrompue peut rendre un Produit inutilisable jusqu’à ce qu’elle soit relancée ou que le Produit soit réparé. Si cela résulte du non-respect des précautions, la garantie de votre Produit peut ne pas couvrir la réparation.
3. Une mise à jour peut modifier les fonctions, le son ou les réglages d’un Produit et ne peut pas être annulée. Norvek vous recommande de noter au préalable les réglages auxquels vous tenez.
4. N’installez que le Firmware que le Logiciel propose pour votre Produit. Si un Produit ne fonctionne pas correctement après une mise à jour, suivez les étapes de la FAQ ou du manuel utilisateur. Si cela ne suffit pas, contactez Norvek via «\u00a0Questions\u00a0» dans le menu du Logiciel.

Article 10 (Mesures en cas de manquement)
1. Si vous manquez gravement au présent Contrat, en particulier à l’article 4, ou si vous ne remédiez pas à un manquement dans un délai raisonnable après que Norvek vous l’a demandé, Norvek peut mettre fin au présent Contrat et à votre droit d’utiliser le Logiciel. Tant que le manquement dure, Norvek peut aussi bloquer votre accès à ses Services. Son droit à des dommages-intérêts n’est pas affecté.
2. Vous pouvez mettre fin au présent Contrat à tout moment en supprimant le Logiciel de tous vos smartphones. Vous devez aussi le supprimer lorsque Norvek a mis fin au présent Contrat. Les réglages et enregistrements que le Logiciel conserve sur votre smartphone sont perdus lors de sa suppression.
3. Après la fin du présent Contrat, vous pouvez continuer à utiliser le Firmware installé dans votre Produit. Les articles 4, 5, 6, 11 et 12 continuent de s’appliquer.

Article 11 (Divisibilité)
Si une disposition du présent Contrat est nulle ou inapplicable, en tout ou en partie, les autres dispositions restent en vigueur. La disposition concernée est alors remplacée par ce que prévoit la loi.

Article 12 (Droit applicable et juridiction compétente)
1. Le présent Contrat est régi par le droit japonais. La Convention des Nations unies sur les contrats de vente internationale de marchandises ne s’applique pas.
2. Si le Logiciel ne vous donne pas satisfaction, veuillez d’abord contacter Norvek via «\u00a0Questions\u00a0» dans le menu du Logiciel, afin de trouver une solution amiable.
3. Le tribunal de district de Tokyo est seul compétent en première instance pour les litiges découlant du présent Contrat.
4. Si vous êtes consommateur, le présent article ne vous prive ni de la protection des dispositions impératives du pays où vous résidez, ni du droit d’agir et de vous défendre devant les tribunaux qui y sont compétents.`;

/**
 * The date is finished French text, not a date value, so it can’t be compared, and it doesn’t
 * follow the phone’s locale. The string can use single quotes because the apostrophe in
 * "s’applique" is the curly one; a straight apostrophe there would end the string early. When the
 * contract is amended, this sentence has to be considered along with the text, since neither
 * updates the other.
 */
export const licenceDate = 'Le présent Contrat s’applique à compter du 26 décembre 2026.';
