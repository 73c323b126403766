/*
 * Builds the French privacy policy as one string, taking the maker’s name and support address from
 * a module outside the language folder. Both values are read once, while this module loads, and
 * end up as fixed text: the name opens the policy and the address closes the contact section.
 * Everything else is typed by hand, including section numbers and references between sections. An
 * importer therefore receives a finished string and has nothing to call or fill in.
 */
import { maker } from '../maker';

/**
 * Only two places follow maker: the first sentence and the address in section 9. The name is
 * written out literally elsewhere, for example in the app’s title and in section 1, so changing
 * maker.name alone leaves those as they are. Changing a property of maker after loading has no
 * effect on this string either. The address stands on a line of its own with no full stop after
 * it, so that no punctuation can be mistaken for part of it.
 */
export const privacyPolicy = `Politique de confidentialité

${maker.name} («\u00a0nous\u00a0») respecte votre vie privée. La présente politique explique quelles données l’application «\u00a0Norvek | Quellin\u00a0» (l’«\u00a0Application\u00a0») traite, pour quelles raisons, et quels sont vos choix.

1.\tChamp d’application de la présente politique
La présente politique s’applique à l’Application sur Android et iOS. Elle ne s’applique ni à nos sites Web, ni aux applications et services d’autres entreprises que vous ouvrez depuis l’Application, qui ont leurs propres politiques. Norvek est responsable des traitements de données décrits ici, sauf lorsqu’une autre entreprise est nommée.

2.\tDonnées collectées et finalités
Vous n’avez pas besoin de compte, et l’Application ne vous demande ni votre nom ni vos coordonnées. Elle traite trois types de données.
(1)\tInformations sur votre téléphone
Système d’exploitation et sa version, code de langue, pays ou région et fuseau horaire. L’Application s’en sert pour s’afficher dans votre langue et proposer ce qui est disponible dans votre pays. Si vous avez accepté le partage de données, nous nous en servons aussi pour savoir sur quels téléphones l’Application doit être améliorée.
(2)\tLocalisation actuelle
Si vous activez Localisateur produit, l’Application enregistre où se trouve votre téléphone lorsque votre produit se connecte, se déconnecte, passe hors de portée ou revient, y compris lorsqu’elle s’exécute en arrière-plan. Vous pouvez ainsi retrouver le produit. Ces enregistrements restent sur votre téléphone et ne nous sont pas envoyés. Les anciennes versions d’Android vous demandent aussi d’autoriser l’accès à votre localisation pour que l’Application puisse rechercher des appareils Bluetooth. L’Application n’enregistre pas votre localisation à cette fin.
(3)\tUtilisation des fonctions de l’Application
Si vous avez accepté le partage de données, nous recevons des statistiques d’utilisation\u00a0: le modèle de votre produit, les fonctions et réglages que vous utilisez, comme la réduction de bruit, l’égaliseur et les minuteries, et les mots que vous recherchez dans la FAQ. Elles nous servent à voir quelles fonctions sont utiles ou difficiles à utiliser, et à améliorer nos applications et nos produits. Nous ne collectons avec elles ni noms, ni coordonnées, ni localisations, ni photos, ni enregistrements. Veuillez ne pas saisir de telles informations dans la recherche de la FAQ.

3.\tBase juridique
Nous ne collectons de statistiques d’utilisation qu’avec votre consentement. L’Application n’utilise votre localisation, l’appareil photo et le microphone que pour les fonctions que vous choisissez, et seulement après que vous l’y avez autorisée sur votre téléphone. L’appareil photo sert à photographier vos oreilles et à lire des réglages d’égaliseur dans un code 2D, le microphone à tester votre voix pendant les appels. Nous traitons d’autres données lorsque l’Application ne pourrait pas fournir sans elles la fonction demandée, ou lorsque la loi l’exige. Si vous refusez ou retirez votre consentement au partage de données, toutes les fonctions de l’Application restent à votre disposition.

4.\tTransmission de données à des tiers
Nous ne vendons pas vos données. Elles ne parviennent à des tiers que dans les cas suivants\u00a0:
• Un prestataire d’analyse stocke et exploite pour nous les statistiques d’utilisation. Il attribue un identifiant aléatoire à chaque installation de l’Application.
• Si vous faites mesurer vos oreilles pour 360 Reality Audio, les photos de vos oreilles et votre code de pays sont envoyés au serveur de Rudi, qui calcule vos données de mesure. Nous ne stockons, n’analysons ni n’utilisons ces photos. Rudi les traite conformément à ses propres conditions.
• Si vous optimisez ensuite une application de musique, vos données de mesure sont déposées sur le serveur pour qu’elle les récupère, sous un identifiant calculé à partir de l’adresse Bluetooth de votre produit. L’application de musique ne reçoit aucune photo.
• Lorsque vous affichez un lieu enregistré sur une carte, le service de cartographie reçoit ce lieu. La carte de Google signale en outre à Google son utilisation et ses plantages, avec des informations sur le téléphone, quel que soit votre choix sous «\u00a0Partage de données\u00a0».
• Lorsque l’Application lit un code 2D ou cherche votre visage, un logiciel de Google analyse les images sur votre téléphone. Sur iPhone, il indique à Google comment il est utilisé et comment il fonctionne, avec un identifiant aléatoire et des informations sur le téléphone, quel que soit votre choix sous «\u00a0Partage de données\u00a0». Il n’envoie aucune image.
• Lorsque l’Application télécharge des mises à jour ou d’autres contenus, le serveur reçoit votre adresse IP, comme pour toute connexion à Internet.
• Nous communiquons des données lorsque la loi nous y oblige.
Les entreprises citées ici peuvent traiter des données hors de votre pays. Lorsque la loi l’exige, nous encadrons ces transferts par des contrats appropriés.

5.\tSécurité
L’Application envoie les données par des connexions chiffrées. Les données présentes sur votre téléphone sont protégées par ses propres fonctions de sécurité\u00a0; veuillez donc utiliser un verrouillage d’écran. Seules les personnes qui en ont besoin pour leur travail ont accès aux statistiques d’utilisation. Si, malgré ces mesures, des données que nous détenons à votre sujet venaient à être connues de tiers, nous vous en informerions, ainsi que les autorités, comme la loi l’exige.

6.\tDurée de conservation
Nous ne conservons les statistiques d’utilisation que le temps nécessaire aux finalités de la section 2, puis nous les supprimons ou les rendons totalement anonymes. Les lieux et réglages enregistrés restent sur votre téléphone jusqu’à leur remplacement ou jusqu’à ce que vous supprimiez l’Application. Les photos de vos oreilles sont supprimées de votre téléphone au prochain démarrage de l’Application. Les données de mesure restent sur le serveur jusqu’à ce qu’une nouvelle mesure les remplace ou que vous nous demandiez leur suppression. Un enregistrement réalisé dans Test d’appel ne quitte jamais votre téléphone et est remplacé par le suivant.

7.\tEnfants
L’Application ne s’adresse pas aux enfants. Si vous avez moins de 16 ans, ou n’avez pas atteint l’âge auquel vous pouvez consentir seul dans votre pays, demandez à un parent ou à votre tuteur de décider pour vous du partage de données. Si nous apprenons que nous avons reçu les données d’un enfant sans le consentement requis, nous les supprimons.

8.\tVos droits
Vous pouvez retirer votre consentement à tout moment sous «\u00a0Partage de données\u00a0» dans le menu de l’Application, et désactiver l’enregistrement des lieux sous «\u00a0Localisateur produit\u00a0». Selon la loi qui vous est applicable, vous pouvez aussi nous demander l’accès à vos données, leur rectification, leur effacement, leur transfert à un autre prestataire ou la limitation de leur utilisation, et vous opposer à celle-ci. Les statistiques d’utilisation n’indiquant pas qui vous êtes, nous pouvons avoir besoin d’informations complémentaires pour retrouver les vôtres. Nous répondons aux demandes gratuitement et sous un mois, sauf si la loi accorde davantage de temps pour une demande complexe.

9.\tContact
Pour toute question sur la présente politique et pour exercer vos droits, veuillez nous contacter via notre site d’assistance\u00a0:
${maker.supportSite}

10.\tAutorités de protection des données
Si vous estimez que nous traitons vos données de manière illicite, vous pouvez saisir l’autorité de protection des données du lieu où vous vivez ou travaillez, ou du lieu des faits. Nous vous serions reconnaissants de nous laisser d’abord l’occasion de vous aider.

11.\tClients en Californie
Si vous résidez en Californie, vous avez le droit de savoir quelles informations personnelles nous collectons, utilisons et communiquons, de les faire rectifier ou supprimer, et de ne pas être moins bien traité pour avoir exercé ces droits. Les sections 2 et 4 énumèrent ces informations et leurs destinataires. Au sens du droit californien, il s’agit d’identifiants, d’informations sur votre utilisation d’une application et, si vous utilisez les fonctions concernées, de données de géolocalisation et de photos de vos oreilles. Nous ne les vendons pas et ne les partageons pas à des fins de publicité entre différents services. Vous-même, ou une personne que vous mandatez, pouvez adresser vos demandes au contact de la section 9.

12.\tDispositions générales
Nous pouvons modifier la présente politique lorsque l’Application ou la loi évolue. L’Application vous présente la nouvelle version à son prochain démarrage et vous interroge à nouveau sur le partage de données. Vous pouvez lire la version en vigueur à tout moment sous «\u00a0Politique de confidentialité\u00a0» dans le menu de l’Application. Lorsque la loi exige votre consentement, nous vous le demandons avant d’utiliser pour une nouvelle finalité des données déjà reçues. Si la loi de votre pays vous accorde d’autres droits, la présente politique ne les limite pas.`;
