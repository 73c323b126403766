/** For models whose keys differ by firmware, or do what their owner has chosen. */
const guide = 'While the product is connected, “{system:keyGuide}” shows what each key does.';

/**
 * Each topic has its question and the lines of its answer; `topics.ts` says which of them a model gets.
 * What stands in braces is filled in: see `fillIn.ts`. No figure or key operation belongs here that
 * the quick guides tell otherwise.
 */
export const en = {
  notes: {
    since: '* Available with firmware {since} or later.',
    customize: '* “{FU_CU_01}” opens with the button at the top right of the app’s home screen.',
  },
  pair: {
    question: 'How do I pair the product with my phone?',
    earbuds:
      '1. Take both earbuds out of the charging case. They wait for pairing as long as no other device connects to them.',
    worn: '1. With the product turned off, press and hold the function button until the indicator lamp flashes.',
    speaker:
      '1. With the speaker turned off, press and hold the power button until the indicator lamp flashes.',
    select:
      '2. Open the Bluetooth settings of your phone and select “{model}”.\n3. Open this app. It finds the product by itself.\n* You only pair once. After that, the product reconnects when you turn it on.',
  },
  power: {
    question: 'How do I turn the product on and off?',
    earbuds:
      'The earbuds turn on when you take them out of the charging case, and off when you put them back.',
    worn: 'Press and hold the function button until the indicator lamp lights up. To turn the product off, hold it again until the lamp goes out.',
    speaker:
      'Press and hold the power button on top until the indicator lamp lights up. To turn the speaker off, hold it again until the lamp goes out.',
  },
  charge: {
    question: 'How do I charge the product?',
    earbuds:
      'Put both earbuds into the charging case and close the lid. To charge the case itself, connect it to a USB power source with the included cable.',
    others: 'Connect the product to a USB power source with the included cable.',
    dry: '* Make sure that the port and the plug are dry before you connect them.',
  },
  playback: {
    question: 'How do I control music and volume?',
    guide,
    earbuds:
      'With the default key assignment:\n• Play or pause: press the R button once.\n• Next track: press the R button twice.\n• Previous track: press the R button three times.\n• Volume up: press the L button once.\n• Volume down: press the L button twice.',
    others:
      '• Play or pause: press the function button once.\n• Volume: press + or −.\n• Next track: press and hold +.\n• Previous track: press and hold −.',
    onCup:
      '* The buttons are on the rear edge of the left earcup. The function button is the round one.',
    inRow: '* The function button is the one between + and −.',
  },
  notListed: {
    question: 'The product does not appear in my phone’s Bluetooth list',
    steps:
      '1. Charge the product and place it next to your phone.\n2. Turn off Bluetooth on other devices that it has been paired with. One of them may have connected first.\n3. Turn your phone’s Bluetooth off and on again.',
    earbuds:
      '4. Put the earbuds into the charging case, take them out again, and search once more.',
    others: '4. Turn the product off, put it into pairing mode again, and search once more.',
  },
  noSound: {
    question: 'The product is connected, but there is no sound',
    checks:
      '• Check that “{model}” is selected as the audio output of your phone.\n• Turn up the volume on both the phone and the product.\n• On Android, check that media audio is enabled for the product in the Bluetooth settings.',
    multipoint: '• If a second device is connected, stop playback there.',
    restart: 'If that does not help, turn the product off and on again.',
  },
  calls: {
    question: 'How do I answer and end calls?',
    guide,
    byHolding:
      'With the default key assignment, press and hold the L button to answer a call. Hold it again to end the call.',
    worn: 'Press the function button once to answer a call. Press it again to end the call.',
    apps: '* Some calling apps do not respond to the buttons. Use the phone’s screen in that case.',
  },
  assistant: {
    question: 'How do I start my phone’s voice assistant?',
    guide,
    button: 'With the default key assignment, press and hold the R button.',
    worn: 'Press the function button twice.',
    setUp: 'The assistant, such as Siri or Google Assistant, must be set up on your phone first.',
    alexa:
      'To use Amazon Alexa instead, select it in “{system:FU_CU_09}”. You also need the Amazon Alexa app.',
    android:
      'On Android, with firmware {freeKeys} or later, you can also assign Google Assistant to one side in “{system:FU_CU_09}”.',
  },
  parts: {
    question: 'Where can I get replacement parts?',
    answer:
      'While the product is connected, open “{system:BU_05} > {FU_UT_06}”. The page of the parts for {model} opens in your browser.',
  },
  battery: {
    question: 'How do I check the battery level?',
    home: 'Connect the product and open this app. The home screen shows the level next to the picture of the product.',
    eachSide: 'The L and R earbuds are shown separately.',
    chargingCase: 'The level of the charging case is shown as well.',
    rough: '* The level is an estimate and changes in steps.',
  },
  notCharging: {
    question: 'The product does not charge or turn on',
    cable: '• Push the USB plug all the way in, and try another cable and power source.',
    earbuds:
      '• Wipe the contacts of the earbuds and the case with a dry cotton swab, and check that both earbuds sit firmly in the case.',
    empty:
      '• After a long time without use, the battery may need to charge for a while before the product responds.\n• Charge at room temperature.\nIf the product becomes unusually hot, disconnect the cable, stop using it, and contact us.',
  },
  shortBattery: {
    question: 'The battery runs out quickly',
    causes: 'Playing time is shorter in these cases:\n• At high volume\n• In cold surroundings',
    ambience: '• While “{FU_CU_03}” is not set to “{OP_01_01}”',
    ldac: '• While the LDAC codec is in use',
    age: 'A rechargeable battery also loses capacity with age. If playing time stays very short after a full charge, contact us.',
  },
  colour: {
    question: 'The app shows my product in the wrong color',
    answer:
      'The product does not report its color to the app. Choose it in “{system:FU_CU_08} > {FU_CU_10}”. This only changes the picture in the app.',
  },
  appNotFound: {
    question: 'The app does not find the product',
    steps:
      '1. Check that the product is connected in your phone’s Bluetooth settings and plays music.\n2. In your phone’s settings, allow this app to use Bluetooth (“Nearby devices” on Android).\n3. Return to the app and tap “{BU_57}” if it is shown.\n4. If that does not help, remove the product from the Bluetooth settings and pair it again.',
    secondApp:
      '* The product connects to this app on one phone at a time. Exit the app on your other phone.',
  },
  permissions: {
    question: 'Why does the app ask for my location?',
    answer:
      '• Older versions of Android let an app search for Bluetooth products only when it may use Location Services.\n• “{FU_UT_13}” uses your location to record where the product was last connected. You can leave this feature off.',
  },
  otherPhone: {
    question: 'How do I switch to another phone?',
    disconnect:
      '1. Open “{FU_CU_01}” and tap “{BU_18}”. The product disconnects and enters pairing mode.',
    managed:
      '1. Disconnect the product in the Bluetooth settings of your current phone, and put it into pairing mode.',
    select:
      '2. Select “{model}” in the Bluetooth settings of the other phone.\n* If the product keeps returning to the first phone, turn off Bluetooth there for a moment.',
  },
  dropouts: {
    question: 'The sound cuts out',
    checks:
      '• Keep your phone close to the product, without your body, walls, or metal in between.\n• Move away from Wi-Fi routers and microwave ovens. Stations and other crowded places also have a lot of interference.\n• Close apps that you are not using.',
    codec:
      '• Select {stableCodec} in “{audio:FU_CU_02}”. It needs less bandwidth than the high-quality codecs.',
    android: '• On Android, select AAC in “{audio:FU_CU_02}”.',
    lowLatency: '• Turn off “{FU_CU_15}”.',
  },
  delay: {
    question: 'The sound lags behind videos or games',
    cause:
      'Bluetooth always delays sound a little. Most video apps make up for it, but games and live streams often cannot.',
    lowLatency: 'To shorten the delay, turn on “{audio:FU_CU_15}”.',
    withoutLdac: '* This mode cannot be used with LDAC. The codec changes to AAC.',
    others:
      'If the delay is unusually long, close other apps, restart the video, and reconnect the product.',
  },
  quiet: {
    question: 'The sound is too quiet',
    checks:
      '• Turn up the volume on the phone, in the music app, and on the product.\n• Check whether a volume limit is set on your phone.',
    inEar: '• Remove any dirt from the eartips and the sound outlets.',
    balance: '• If only one side is quiet, check “{audio:FU_CU_12}”.',
    speaker: '• Make sure that nothing covers the speaker.',
  },
  microphone: {
    question: 'The other party cannot hear me well',
    checks:
      '• Check on the call screen that “{model}” is selected and that the microphone is not muted.\n• Allow the calling app to use the microphone.\n• Keep hair and clothing away from the product, and turn away from the wind.',
    corded: '• Let the remote hang freely outside your clothes.',
  },
  computer: {
    question: 'Can I use the product with a computer?',
    answer:
      'Yes, if the computer supports Bluetooth audio.\n1. Put the product into pairing mode.\n2. Add “{model}” in the Bluetooth settings of the computer.\n3. Select it as the sound output.\n* This app runs only on Android and iOS.',
  },
  codecs: {
    question: 'Which codecs are supported, and how do I choose one?',
    list: 'The product supports {codecs}. An iPhone uses only AAC and SBC.\nChoose the codec in “{audio:FU_CU_02}”.',
    androidOnly: 'This setting is shown only on Android.',
    restart: 'Restart the product when the app asks you to. The new codec is used from then on.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'A codec is used only if your phone supports it too. Otherwise the connection falls back to AAC or SBC.\n• Check in your phone’s technical data that it supports the codec. An iPhone uses only AAC and SBC.\n• On Android, open the product’s entry in the Bluetooth settings and turn on HD audio or the codec, if such a switch is shown.',
    lowLatency: '• To use LDAC, turn off “{FU_CU_15}”.',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Turn the product off and on again. If the codec still does not change, remove the product from the Bluetooth settings and pair it again.',
  },
  settings: {
    question: 'Where do I find the settings of the product?',
    where:
      'While the product is connected, tap the button at the top right of the app’s home screen. “{FU_CU_01}” lists all settings that {model} offers.',
    tabs: 'They are divided between the tabs “{FU_CU_21}” and “{FU_CU_22}”.',
    app: 'The settings of the app itself are under “{FU_UT_12}” in the menu at the top left.',
  },
  withoutApp: {
    question: 'Does the app have to be open while I listen?',
    answer:
      'No. The product plays over the Bluetooth connection of your phone, with or without the app. You need the app to change settings and to see the state of the product.\n* “{FU_UT_13}” records locations only while the app is running, at least in the background.',
  },
  guideSounds: {
    question: 'Can I turn off the voice guidance?',
    answer:
      'Yes. Open “{system:FU_CU_05}” and select “{OP_29_02}”. The confirmation tones themselves cannot be turned off.',
  },
  rename: {
    question: 'How do I change the Bluetooth name?',
    answer:
      '1. Open “{system:FU_CU_08} > {OP_12}”.\n2. Enter up to {nameLength} characters. Only unaccented Latin letters, digits, spaces, and basic symbols are allowed.\n3. Follow the instructions in the app to restart the product and pair it again. Your phone shows the old name until then.',
  },
  version: {
    question: 'Which firmware version does my product have?',
    where: 'Open “{system:FU_CU_08}” and see “{OP_14}”.',
    eachSide:
      'The versions of the R and L earbuds are shown separately. “0000” means that the version of that earbud could not be read.',
  },
  update: {
    question: 'How do I perform a firmware update?',
    steps:
      'When new firmware is available, a notice appears on the app’s home screen. Your phone must be online.\n1. Charge the product and your phone.\n2. Tap “{BU_16}” in the notice.\n3. Tap “{BU_15}” and follow the instructions. Keep the app open and the product close to your phone until the end.',
    time: '* The update takes up to {minutesAndroid} minutes on Android and up to {minutesIos} minutes on an iPhone.',
    androidOnly:
      '* This product can be updated only from an Android phone. The update takes up to {minutesAndroid} minutes.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'The firmware update fails or stops',
    steps:
      '1. Charge the product. The update does not start while its battery is low.\n2. Turn the product off and on again, and connect it to the app.\n3. Stop music playback, and move away from Wi-Fi routers and other Bluetooth devices.\n4. Start the update again, and keep the app on the screen until it is complete.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Put the earbuds into the charging case, or take them out, only when the app asks you to.',
    multipoint: '* Disconnect any second device before you start.',
    reset: '* If the product does not work correctly after the update, reset it.',
  },
  reset: {
    question: 'How do I reset the product?',
    when: 'Reset the product if it stops responding or can no longer be connected.',
    earbuds: '1. {ME_FW_37}',
    others: '1. Press and hold the function button and + together until the product restarts.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: 'Can the app help me find a lost product?',
    answer:
      'It can show where the product was last connected to your phone, if you turned on the feature beforehand.\n• To turn it on, open “{FU_UT_12} > {FU_UT_13}” in the menu at the top left.\n• To see the place, open “{FU_UT_02}” in the same menu.\n* The app cannot follow a product that was moved after it was disconnected.',
  },
  dataSharing: {
    question: 'How do I stop sharing usage data?',
    answer:
      'Open “{FU_UT_12} > {FU_UT_14}” in the menu at the top left, and turn the switch off. All features of the app remain available.\n“{FU_UT_10}” in the same menu explains what is collected.',
  },
  language: {
    question: 'How do I change the language of the app?',
    answer:
      'The app follows the language of your phone. Change it in the phone’s settings, then open the app again. English is shown for languages that the app does not offer.',
  },
  care: {
    question: 'How do I clean and store the product?',
    wipe: '• Wipe it with a soft, dry cloth. Do not use alcohol, thinner, or other solvents.',
    inEar:
      '• Take off the eartips to wash them, and let them dry completely before you put them back.',
    headphones: '• Wipe sweat off the earpads after use, and let them dry in the shade.',
    store:
      '• Keep it away from heat, moisture, and direct sunlight.\n• Charge it before storing it for a long time, and now and then during storage.',
  },
  manual: {
    question: 'Where can I read the user manual?',
    where:
      'While the product is connected, open “{system:BU_05} > {FU_UT_04}”. The manual opens in your browser, so your phone must be online.',
    quickGuide: 'For the basic operations in pictures, open “{system:FU_CU_07}”.',
  },
  contact: {
    question: 'How do I request a repair or contact support?',
    answer:
      'Tap “{FU_UT_05}” in the menu at the top left. Please have the following ready:\n• The model ({model}) and its firmware version\n• The model of your phone and the version of its operating system\n• What happens, and what you have already tried\n• Your proof of purchase, for a repair',
  },
  fit: {
    question: 'The earphones feel loose or the bass is weak',
    eartips:
      'Both usually mean that the eartips do not seal your ears.\n• Check the L and R marks, insert each earphone, and twist it gently until it sits firmly.\n• Try eartips of another size. Your left and right ears may need different sizes.',
    fins: '• Tuck the rubber fin into the fold of your ear.',
  },
  oneSide: {
    question: 'Only one earbud plays',
    answer:
      '1. Check that both earbuds are charged.\n2. {ME_068}\n3. Keep the earbuds close together for a moment so that they connect to each other.\n4. If one of them stays silent, reset the product.',
  },
  bothBuds: {
    question: 'The app says “{ME_090}”',
    answer:
      'These settings can be changed only while both earbuds are connected:\n{bothBuds}\nTake both earbuds out of the charging case, wait until they have connected, and try again.',
  },
  keyAssign: {
    question: 'Can I change what the buttons do?',
    where: 'Yes, in “{system:FU_CU_04}”.',
    swap: 'Pattern A is the default. Pattern B swaps the operations of the L and R sides.',
    common: 'Pattern C gives both sides the same operations.',
    free: 'With firmware {freeKeys} or later, you can choose the function of each operation. Earlier firmware offers a choice of patterns.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: 'How do I switch between “{noiseMode}” and “{OP_01_03}”?',
    app: 'Select the mode on the app’s home screen or in “{audio:FU_CU_03}”.\n• “{noiseMode}” reduces the noise around you.\n• “{OP_01_03}” lets you hear your surroundings.\n• “{OP_01_01}” turns off both.',
    eachSide:
      'With the default key assignment, you can also tap the L touch sensor twice for “{noiseMode}”, or the R touch sensor twice for “{OP_01_03}”.',
    guide,
  },
  hearThrough: {
    question: 'How can I hear more of my surroundings?',
    answer:
      'Open “{audio:FU_CU_03}” and select “{OP_01_03}”. You can then set how much sound comes in, in {levels} levels.\n* Even in this mode, you may miss sounds around you. Take care in traffic.',
  },
  noiseRemains: {
    question: 'I still hear noise with “{noiseMode}”',
    limits:
      'This mode works best on steady, low sounds such as engines and air conditioning. Voices and sudden sounds remain partly audible.',
    earbuds: '• Use eartips that seal your ears well.',
    headphones: '• Make sure that the earpads lie flat, without hair or glasses underneath.',
    presets: '• In “{audio:FU_CU_03}”, choose the preset that suits the place you are in.',
    wind: '• In strong wind, select “{OP_01_01}” to reduce wind noise.',
  },
  personalize: {
    question: 'How do I adapt “{noiseMode}” to my ears and surroundings?',
    answer:
      '• For your ears: wear both earbuds in a quiet place, open “{audio:FU_CU_03}”, select “{noiseMode}”, and tap “{FU_CU_16}” further down. Do not move the earbuds during the measurement.\n• For your surroundings: with “{noiseMode}” selected, choose the preset “Optimized”. The product measures the noise and adjusts to it.',
  },
  quickHearThrough: {
    question: 'Can I talk to someone without taking out the earbuds?',
    answer: 'Yes, with “{OP_03}”. It lowers the music and lets voices in.',
    guide,
    settings:
      'You can adjust it in “{audio:OP_03}”.\n* Some settings, such as the equalizer, cannot be changed while it is on.',
  },
  equalizer: {
    question: 'How do I adjust the bass and treble?',
    where:
      'Open “{audio:FU_CU_11}”. Choose a preset, or adjust the bands and save the result as your own setting.',
    parametric:
      'Use “{ME_126_01}” for quick adjustments, or “{ME_127_01}” to set frequency, gain, and Q in detail.',
    sharing:
      'The menu at the top right of “{ME_127_01}” offers “{ME_131_03}” and “{ME_131_04}”, with which you can exchange settings as 2D codes.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: 'Can I adjust the balance between left and right?',
    answer:
      'Yes. Open “{audio:FU_CU_12}” and move the slider toward the side that should be louder. “{BU_29}” returns it to the center.',
  },
  volumeSteps: {
    question: 'The volume changes too much with each press',
    answer:
      'Open “{audio:FU_CU_23}” and choose 32 or 64 steps instead of 16. The more steps there are, the smaller each change is.',
  },
  sidetone: {
    question: 'Can I hear my own voice during calls?',
    answer:
      'Yes. Turn on “{audio:OP_33}”. The microphone then passes your voice and the sounds around you to your ears during calls.',
  },
  multipoint: {
    question: 'Can I connect two devices at the same time?',
    intro:
      'Yes. For example, you can listen to music from a computer and still take calls on your phone.',
    managed:
      '1. Open “{system:FU_CU_18}” and tap “{BU_41}”.\n2. Select “{model}” in the Bluetooth settings of the second device.',
    byHand:
      '1. Pair the product with each device in turn.\n2. While it is connected to one, select “{model}” in the Bluetooth settings of the other.',
    oneAtATime:
      '* Only one device plays at a time. Pause it before you start playback on the other.',
  },
  earDetection: {
    question: 'The music pauses or the earbuds turn off by themselves',
    answer:
      'The earbuds detect whether you are wearing them. They can pause the music when you take them out, and turn off after 30 minutes without being worn.\nYou can turn off either behavior in “{system:FU_CU_13}”.\n* If this happens while you are wearing them, wipe the earbuds and check their fit.',
  },
  autoPowerOff: {
    question: 'The earbuds turn off when they are not connected',
    answer:
      'To save the battery, they turn off some time after the connection is lost. To keep them on, turn off “{system:FU_CU_06}”.',
  },
  touchSensors: {
    question: 'The touch sensors react too easily or not at all',
    answer:
      'Open “{system:FU_CU_19}”. There you can change the sensitivity or turn the sensors off.\n* Touch the middle of the sensor with a dry fingertip. It may not respond through gloves.',
  },
  buttonSpeed: {
    question: 'Double and triple presses are not recognized',
    answer:
      'Open “{system:FU_CU_25}” and select “{OP_57_01}”. The product then waits longer for the next press.',
  },
  ldac: {
    question: 'How do I listen with LDAC?',
    answer:
      'You need an Android phone that supports LDAC. It is not available on an iPhone.\n1. Select LDAC in “{audio:FU_CU_02}”.\n2. If the Bluetooth settings of your phone show a switch for LDAC or HD audio, turn it on.\n3. Play music and check “{ME_031_02_01}” in the app.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: 'How do I set up 360 Reality Audio?',
    answer:
      'Open “{audio:360 Reality Audio}” and follow the instructions. Your ear shape is measured from photos, and a supported music service is optimized with the result.\n* The item is shown only while your phone is online, and only on phones with a camera.\n* Music services may charge a fee.',
  },
  leftUpdate: {
    question: 'The L side does not connect during a firmware update',
    intro:
      'The two earbuds are updated one after the other, so the L side must be paired on its own.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. In your phone’s Bluetooth settings, pair with the name that the app shows, then return to the app and tap “{BU_09}”.',
    alone:
      '1. {ME_FW_46_02}\n2. In your phone’s Bluetooth settings, pair with the name that begins with “L_”, then return to the app and tap “{BU_09}”.',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: 'Why does the app offer no firmware update?',
    answer:
      'The firmware of {model} cannot be updated with this app. This is not a fault, and you do not need to do anything.',
  },
  endOfSupport: {
    question: 'What does “{ME_267_01}” mean?',
    answer:
      'Support for {model} in this app ended in March 2025. You can still use the product with the app, but its operation is no longer guaranteed. Listening over Bluetooth is not affected.\nTo hide the notice, check “{ME_155}” before you close it.',
  },
};
