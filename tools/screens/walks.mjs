/**
 * The ways to every screen and to the main dialogs, as a user taps them, in any language.
 *
 * A walk begins on the home of its `device` and can be repeated, since `goHome` leads back from its
 * end. Those with `from` begin elsewhere, and those with `once` leave something changed for good.
 * `pace` slows the phone's clock for a walk that stops at something short-lived.
 */
import {
  back,
  change,
  enter,
  goHome,
  id,
  ifShown,
  look,
  nth,
  nudge,
  press,
  restart,
  route,
  scrollDown,
  text,
  toggle,
  until,
  untilEnabled,
  untilPicture,
  world,
} from './steps.mjs';

/**
 * A step is a function that holds no state, so this one can stand in many walks and lists. The tap
 * looks for the control at once, else waits for it up to the page's default timeout, and it comes
 * back only when the page is at rest. The next step can therefore follow without a wait of its
 * own. It must begin on the home.
 */
const audio = id('Customize');
/**
 * `ifShown` looks once and does not wait, which is enough because the tap before it ends with the
 * page at rest. A plain tap on the tab would end the walk with "Not there" on a device whose
 * settings show no such tab.
 */
const system = [audio, ifShown('SystemTab', id('SystemTab'))];
/**
 * Lists may hold lists, as `take` flattens them to any depth: this one becomes three steps, the
 * tap of `audio`, the tab if it shows, and the tap on the row. The same holds for the lists below.
 */
const keys = [system, id('CustomizeKeyAssign')];
/**
 * Which screen this tap leads to depends on the device. Rows such as 'Guide LUN3' have no further
 * step, so their picture is taken as soon as the tap has come to rest.
 */
const guide = [system, id('CustomizeGuide')];
/**
 * Good only from the home, since it begins with `audio`. 'Older keys ORB8' has gone back to the
 * settings when it wants this screen, and so taps the row's test id by itself.
 */
const assistant = [system, id('CustomizeVoiceAssistant')];
/**
 * Also the first part of `unlock`, so a change here reaches the developer walks too.
 */
const product = [system, id('CustomizeProductInfo')];
/**
 * Starts from `audio`, not `system`, so no tab is tapped on the way. On OPA1 the choice with
 * ME_125_01 may come first: 'Export' and 'Imported setting' pass it with `ifShown`, while 'Kind of
 * equalizer' stops there.
 */
const equalizer = [audio, id('CustomizeEqualizer')];
/**
 * Tapped from the home. A walk that is deeper in the app goes home first, as `unlock` does with
 * `goHome`.
 */
const menu = id('Menu');
const appSettings = [menu, id('AppSettings')];
/**
 * Used on the equalizer and on the page of the keys. A choice from this menu leads to a screen of
 * its own, so a walk that wants the next choice taps `back` and then this again.
 */
const dots = id('DotsButton');
/**
 * Found by its message id, so it works in each language. Walks that end in a question need it:
 * `goHome` knows only the controls with the test ids Back and Close and cannot answer anything.
 */
const cancel = text('BU_25');
/**
 * Finds a control by its words, whereas `id('Close')` finds one by its test id. The two don't
 * stand for each other: which one works depends on what the dialog at hand offers.
 */
const close = text('BU_23');
/**
 * The same step function stands in each place, which is fine because steps keep no state.
 * `times(9, text('BU_22'))` makes nine taps, and each waits for rest before the next, so none is
 * lost to a page that still moves. The result is a list, to be used as it is among other steps.
 */
const times = (count, step) => Array(count).fill(step);

/** In a list of steps, `HERE` is a stop under the name of the walk. */
const HERE = Symbol('stop');

/** Rows: name, start (a model code, or more), steps. Without a stop of its own a walk stops at its end. */
const area = (title, rows) =>
  rows.map(([name, start, ...steps]) => {
    // 'ORB6' becomes `{ device: 'ORB6' }`, and what is left out gets its default in `pageOpener`.
    // `startOf` makes `[null,null,"ORB6",null,null]` of it and leaves out `once`. So a row with `{
    // device: 'ORB6', once: true }` falls into the same group and can follow on the same page,
    // which is closed after it.
    const where = typeof start === 'string' ? { device: start } : start;
    // Only HERE counts as a stop of its own. A walk that has nothing but `look` steps, such as
    // 'Optimization, measured', still gets a last stop under its name. Both this search and the
    // replacement below see the top level alone: a HERE inside a nested list would remain a
    // symbol, and `take` would fail when it calls it.
    const stops = steps.includes(HERE) ? steps : [...steps, HERE];
    // `comesHome` decides what `walkAll` does at the end: go home and keep the page for the next
    // walk of the group, or close it. Any `from` makes it false, even one that says 'home'. HERE
    // turns into `look(name)`, so the name of the walk is also the name of a stop, and `routeAt`
    // must give the route that is in front there.
    return {
      area: title,
      name,
      ...where,
      comesHome: !where.from && !where.once,
      steps: stops.map((step) => (step === HERE ? look(name) : step)),
    };
  });

/**
 * A patch that gives both halves one version. It passes through JSON on its way into the page, so
 * 0x1010 arrives there as 4112. `pageOpener` applies it before the device is linked, so the app
 * meets this version from the first moment. As the patch is part of `startOf`, these walks never
 * share a page with those of the same device without it.
 */
const firmwareOf = (version) => ({ firmware: { primary: version, secondary: version } });

/** A function of the keys, on the page that lists them. */
const firstFunction = text('× 2');

// biome-ignore format: one walk to a line
const start = area('start', [
  ['Launch', { from: 'launch' }, untilPicture],
  ['Licence', { from: 'firstLaunch' }, until('AppSetupEula'), HERE, text('BU_02'), look('Privacy policy'), text('BU_22'), look('Usage data'), text('BU_02'), look('Bluetooth right'), text('BU_22'), until('AppSetupProductLocator'), look('Locator offer')],
  ['Locator on an iPhone', { from: 'firstLaunch', os: 'ios' }, until('AppSetupEula'), text('BU_02'), text('BU_22'), text('BU_02'), text('BU_22'), text('BU_03')],
  ['No device', { from: 'noDevice' }, HERE, text('BU_56_01'), look('How to connect'), close, text('BU_56_02'), look('Supported products')],
  ['Bluetooth off', { from: 'noDevice' }, world((phone) => phone.setBluetooth(false)), until('BluetoothOffAlert')],
  ['Bluetooth refused', { from: 'noDevice' }, restart((phone) => phone.set({ permissionAnswer: 'deny', permissions: {} })), until('BU_07')],
  ['Location off', { from: 'noDevice' }, restart((phone) => phone.set({ osVersion: 30, location: false })), until('BU_07'), text('BU_07'), world((phone) => { phone.background(); phone.foreground(); }), until('NoA2dpConnection'), world((phone) => phone.link('DAR9')), until('GpsOffAlert')],
  ['New terms', { from: 'noDevice' }, restart((phone) => phone.storage.remove('EulaAgreedVersionKey')), until('AppSetupEula')],
  ['Choice of devices', { from: 'noDevice', os: 'ios' }, world((phone) => { phone.link('DAR6'); phone.link('QEN2'); }), until('ME_003')],
  ['Nothing found', { from: 'noDevice', os: 'ios' }, world((phone) => { phone.link('DAR6'); phone.link('QEN2'); }), until('ME_003'), text('BU_56_03'), HERE, text('NKP-LUN7'), look('Support of a model')],
  ['Connecting', { from: 'noDevice' }, world((phone) => { phone.pace.connectMs = 60_000; phone.link('ORB6'); }), until('DeviceConnection')],
  ['Connection failure', { from: 'noDevice' }, world((phone) => { phone.device('LUN6').fault({ refuseConnect: true }); phone.link('LUN6'); }), until('ME_FW_28')],
  ['Onboarding', { from: 'link', device: 'ORB6' }, until('OnboardingFirstTime'), HERE, text('OP_40_02'), look('Onboarding 1'), text('BU_28'), look('Onboarding 2')],
  ['Onboarding ORB8', { from: 'link', device: 'ORB8' }, until('OnboardingFirstTime'), text('OP_40_02'), HERE, text('BU_22'), look('Onboarding ORB8 2'), text('BU_28'), look('Onboarding ORB8 3')],
  ['Onboarding colour', { from: 'link', device: 'LUN1' }, until('OnboardingFirstTime'), text('OP_40_02')],
]);

// biome-ignore format: one walk to a line
const home = area('home', [
  ['Home ORB6', 'ORB6', HERE, scrollDown, look('Home ORB6, its end')],
  ['Home with music', 'LUN7', change({ media: { playing: true } }), HERE, scrollDown, look('Home LUN7, its end'), change({ media: { playing: false } })],
  ['Home ORB8', 'ORB8'],
  ['Home NEK2', 'NEK2'],
  ['Home DAR6', 'DAR6'],
  ['Home speaker', { from: 'link', device: 'SPK6' }, until('EndOfSupportDialog'), look('End of support'), id('Close'), HERE],
  ['Home of an edition', { device: 'LUN7', patch: { colorId: 3 } }, HERE, audio, look('Settings of an edition')],
  ['Home editor', 'ORB6', id('HomeEdit'), HERE, id('HomeEditHeaderRight')],
  ['Home in a call', 'ORB8', change({ call: { active: true } }), HERE, change({ call: { active: false } }), until('DeviceHomeInfo')],
  ['Settings, audio', 'ORB6', audio],
  ['Settings, system', 'ORB6', system],
  ['Settings DAR6', 'DAR6', audio],
]);

// biome-ignore format: one walk to a line
const sound = area('sound', [
  ['Hear-through', 'ORB6', audio, id('CustomizeAmbienceControl'), id('HEAR_THROUGH')],
  ['Hear-through levels', 'QEN2', audio, id('CustomizeAmbienceControl'), id('HEAR_THROUGH')],
  ['Noise cancelling', { device: 'ORB8', patch: { ambience: { mode: 2 } } }, audio, id('CustomizeAmbienceControl'), HERE, nth('button', 1), look('Presets'), text('Optimized'), look('Optimization'), cancel],
  ['Personalize', { device: 'ORB8', patch: { ambience: { mode: 2 } } }, audio, id('CustomizeAmbienceControl'), text('FU_CU_16'), HERE, text('BU_38'), look('Personalize dialog'), cancel],
  ['Optimization, measured', { device: 'ORB8', patch: { ambience: { mode: 2 } }, once: true, pace: 1 }, audio, id('CustomizeAmbienceControl'), nth('button', 1), text('Optimized'), text('BU_38'), until('ME_156_01'), look('Optimization, measuring'), until('ME_156_02')],
  ['Personalize, measured', { device: 'ORB8', patch: { ambience: { mode: 2 } }, once: true, pace: 1 }, audio, id('CustomizeAmbienceControl'), text('FU_CU_16'), text('BU_38'), text('BU_38'), look('Personalize, measuring'), until('ME_151')],
  ['Noise cancelling gain', { device: 'ORB8', once: true }, route('NoiseCancellingGain'), until('OP_01_02')],
  ['Quick hear-through', 'ORB8', audio, text('OP_03')],
  ['Talk-through', 'ORB6', audio, text('FU_CU_28')],
  ['Codec', 'ORB6', audio, id('CustomizeCodec')],
  ['Low latency', 'ORB6', audio, id('CustomizeLowLatency')],
  ['Volume steps', 'ORB6', audio, id('CustomizeVolumeStep')],
  ['Balance', 'ORB6', audio, id('CustomizeVolumeBalance')],
  ['Side tone', 'ORB8', audio, id('CustomizeSidetone')],
  ['Background music', 'NEK2', audio, id('CustomizeBgmMode')],
  ['Guide sounds', 'ORB8', system, id('CustomizeVoicePrompt')],
  ['Touch sensors', 'ORB6', system, text('FU_CU_19'), HERE, nth('switch', -1), look('Touch lock'), id('Close'), nth('switch', -1)],
]);

// biome-ignore format: one walk to a line
const equalizers = area('equalizer', [
  ['Graphic', 'ORB6', equalizer, HERE, nth('slider', 2), look('Graphic, editing'), id('EqualizerNameLabel'), look('Library')],
  ['Kind of equalizer', { device: 'OPA1', once: true }, equalizer, HERE, text('ME_127_01'), text('BU_22'), look('Preset introduction'), text('OP_27'), look('Parametric'), nth('radio', 2), look('Parametric, editing'), dots, look('Equalizer menu')],
  ['Export', 'OPA1', equalizer, ifShown('ME_125_01', text('ME_127_01'), text('BU_22'), text('OP_27')), dots, text('ME_131_03'), HERE, back, dots, text('ME_131_04'), look('Import'), back, dots, text('ME_131_02'), look('Library editor'), ifShown('OP_27', text('OP_27'))],
  ['Imported setting', { device: 'OPA1', once: true }, equalizer, ifShown('ME_125_01', text('ME_127_01'), text('BU_22'), text('OP_27')), dots, text('ME_131_03'), text('BU_46'), text('Done'), back, dots, text('ME_131_04'), text('BU_43'), (page) => page.getByAltText('Photo 1').click(), until('BU_44')],
  ['Saving', { device: 'ORB6', once: true }, equalizer, until('EqualizerSave'), nth('slider', 2), nth('slider', 2), press('ArrowUp'), untilEnabled('BU_30'), id('EqualizerSave'), HERE, enter('Evening'), id('EqualizerSaveInDialog'), id('EqualizerNameLabel'), look('Library with a setting'), id('EqualizerEditMode'), look('Library, editing'), id('EqualizerEditName'), look('Name of a setting')],
  ['Bud away', { device: 'ORB6', once: true }, equalizer, until('EqualizerSave'), change({ buds: { secondary: false } }), until('ME_091')],
  ['Easy', 'LUN3', equalizer, HERE, id('KnobButton'), look('Easy, half raised'), id('KnobButton'), look('Easy, raised')],
  ['Easy NEK2', 'NEK2', equalizer],
  ['Equalizer in quick hear-through', { device: 'DAR6', once: true }, equalizer, change({ quickHearThrough: { on: true } }), until('ME_117')],
  ['Preset list', 'NEK1', equalizer],
  ['Banks', 'DAR6', equalizer, HERE, text('OP_19_02'), text('MySetting1'), text('BU_31'), look('Bank editor'), cancel],
]);

// biome-ignore format: one walk to a line
const keyScreens = area('keys', [
  ...['ORB6', 'ORB8', 'LUN7', 'LUN3plus'].map((code) => [`Keys ${code}`, code, keys, HERE, firstFunction, look(`Function ${code}`)]),
  ['Keys LUN6', 'LUN6', keys, ifShown('BU_23', look('Keys LUN6, hint'), close), HERE, firstFunction, look('Function LUN6')],
  ['Patterns LUN6', { device: 'LUN6', once: true }, keys, ifShown('BU_23', close), dots, text('FU_CU_20'), look('Guide LUN6'), back, dots, text('OP_61_02'), HERE, scrollDown, look('Patterns LUN6, preview')],
  ['Keys LUN3', 'LUN3', keys, HERE, text('OP_42'), text('BU_17'), look('Function LUN3')],
  ['Keys CUB2', 'CUB2', keys],
  ['Keys DAR6', 'DAR6', keys, HERE, text('OP_22'), look('Icon meanings'), close],
  ['Older keys LUN6', { device: 'LUN6', patch: firmwareOf(0x1010) }, keys, HERE, text('OP_42'), look('Older function LUN6')],
  ['Older keys ORB8', { device: 'ORB8', patch: firmwareOf(0x1012) }, keys, HERE, text('FU_CU_20'), look('Older guide ORB8'), back, back, id('CustomizeVoiceAssistant'), look('Older assistant ORB8')],
  ['Keys QEN2', 'QEN2', keys],
  ['Ambience cycle', 'ORB6', keys, text('FU_CU_03'), text('OP_64')],
  ...['LUN3', 'CUB2', 'NEK1', 'NEK2', 'OPA1', 'WDN1'].map((code) => [`Guide ${code}`, code, guide]),
  ...['ORB8', 'LUN6', 'STV2'].map((code) => [`Assistant ${code}`, code, assistant]),
  ['Assistant, first steps', 'STV2', assistant, nth('radio', -1), until('ME_102'), HERE, cancel],
]);

// biome-ignore format: one walk to a line
const management = area('device', [
  ['Sources', 'LUN7', system, id('CustomizeMultipointManagement'), HERE, text('My Phone'), look('Source, open'), id('MultipointManagementEditMode'), look('Sources, editor'), id('MultipointManagementEditMode')],
  ['Sources, single', 'ORB6', system, id('CustomizeMultipointManagement'), HERE, id('MultipointManagementAdd'), look('System alert'), cancel],
  ['New source', { device: 'NEK1', once: true }, system, id('CustomizeMultipointManagement'), id('MultipointManagementAdd'), until('ME_163_02')],
  ['LE Audio', 'LUN7', audio, id('CustomizeLea'), ifShown('BU_23', look('LE Audio, hint'), close)],
  ['Call noise', 'LUN7', audio, id('CallNoiseCancelling'), HERE, text('BU_09'), look('Call test'), cancel],
  ['Call microphone', 'ORB6', audio, text('FU_CU_30')],
  ['Ear detection', 'ORB8', system, text('FU_CU_13')],
  ['Button speed', 'LUN7', system, id('CustomizeMultiClickInterval')],
  ['Clip latch', 'LUN7', system, id('CustomizeClipLatch')],
  ['Power off when idle', 'ORB6', system, text('FU_CU_06')],
  ['Power off when alone', 'QEN2', system, text('FU_CU_06')],
  ['Product', 'ORB6', product, HERE, text('OP_12'), look('Name'), back, text('BU_51'), look('Reset')],
  ['Colour', 'LUN1', product, text('FU_CU_10')],
]);

// biome-ignore format: one walk to a line
const firmware = area('firmware', [
  ['Voice language', 'LUN7', system, id('CustomizeVoicePrompt')],
  ['Voice update', 'ORB6', system, id('CustomizeVoicePrompt'), until('日本語'), HERE, text('日本語'), look('Voice update, kinds')],
  ['New firmware', { device: 'LUN6', once: true }, restart((phone) => phone.set({ latestFirmware: { LUN6: 0x1012 } })), until('FwUpdate'), HERE, id('FwUpdate'), look('Download?'), text('BU_13'), until('BU_15'), id('FwUpdate'), look('Update?'), text('BU_13'), look('Update, cautions'), text('BU_09'), until('BU_23'), look('Updated')],
  ['Update, low battery', { device: 'LUN6', once: true, pace: 1 }, restart((phone) => phone.storage.set('Fw update capture mode', 'on')), until('BU_13'), text('BU_13'), text('BU_13'), text('BU_09'), until('BU_02'), look('Update, licence'), text('BU_02'), text('BU_09'), until('FwUpdateCancel'), look('Update, progress'), until('BU_23'), close, look('Update failed'), close, close],
  ['Update bud by bud', { device: 'QEN2', once: true }, restart((phone) => phone.set({ latestFirmware: { QEN2: 0x1007 } })), until('FwUpdate'), id('FwUpdate'), text('BU_13'), until('BU_15'), id('FwUpdate'), text('BU_13'), text('BU_09'), until('BU_22'), HERE, ...[2, 3, 4].map((page) => [text('BU_22'), look(`Update bud by bud ${page}`)])],
  ['Update of the oldest', { device: 'STV1', once: true, pace: 1 }, restart((phone) => phone.set({ latestFirmware: { STV1: phone.device('STV1').state.firmware.primary + 1 } })), until('FwUpdate'), id('FwUpdate'), text('BU_13'), until('BU_15'), id('FwUpdate'), text('BU_13'), text('BU_09'), look('Update of the oldest, begun'), until('BU_23')],
  ['Forced update', { from: 'link', os: 'ios', device: 'LUN1', patch: firmwareOf(0x1000) }, until('ME_003'), text('NKP-LUN1'), until('ME_FW_41')],
]);

/**
 * Starts on the home and ends on the locator's page, so walks go on from there with `back`. The
 * tap on the switch does not ask how it stands, and a second pass on the same page could undo the
 * first. That is why the walks with this list have `once`. 'Places', which can be repeated, taps
 * its switch only while FU_UT_16 shows.
 */
const locatorOn = [
  appSettings,
  id('LocatorSetting'),
  id('ToggleLocatorSetting'),
  ifShown('BU_12', text('BU_12')),
];

// biome-ignore format: one walk to a line
const locator = area('locator', [
  ['Locator', 'ORB6', appSettings, id('LocatorSetting')],
  ['Locator, iPhone', { device: 'LUN7', os: 'ios', once: true }, locatorOn, HERE, id('LocatorSettingAlertIos'), look('Locator, iPhone, hint')],
  ['Places in China', { device: 'LUN7', once: true }, restart((phone) => phone.set({ chinaBuild: true, timeZone: 'Asia/Shanghai', installedApps: ['com.baidu.BaiduMap'] })), until('DeviceHomeInfo'), locatorOn, back, id('Information'), id('LocatorList'), HERE, text('NKP-LUN7'), look('Choice of a bud'), close, text('ME_181'), look('Kind of coordinates')],
  ['No places', 'ORB6', menu, id('LocatorList')],
  ['Places', { device: 'LUN7', patch: { colorId: 1 } }, appSettings, id('LocatorSetting'), ifShown('FU_UT_16', nth('switch', 0)), ifShown('BU_12', text('BU_12')), back, id('Information'), id('LocatorList'), HERE, text('NKP-LUN7'), look('Map')],
  ['Out of range', 'ORB6', system, id('CustomizeMisplaceAlert'), HERE, text('BU_05'), look('Out of range, hint'), close],
  ['Notifications', 'ORB6', appSettings, id('NotificationSetting')],
]);

// biome-ignore format: one walk to a line
const support = area('support', [
  ['Menu', 'ORB6', menu, HERE, id('AppSettings'), look('App settings')],
  ['Questions', 'ORB6', menu, id('FAQStep1'), HERE, enter('ORB8'), look('Models found'), nth('button', -1), look('Questions of a model'), nth('button', 3), look('Answer'), back, enter('Bluetooth'), look('Questions found')],
  ['Manuals', 'ORB6', menu, id('UserManual'), HERE, back, ifShown('ServicePartsInformation', id('ServicePartsInformation'), look('Spare parts'))],
  ['Legal texts', 'ORB6', menu, id('SoftwareLicence'), HERE, back, id('PrivacyPolicyText'), look('Privacy'), back, id('AppInformation'), look('About the app')],
  ['Data sharing', 'ORB6', appSettings, id('PrivacyPolicyAgreement')],
  ['Help', 'ORB6', system, id('CustomizeHelp')],
  ['Quick guide', 'DAR6', guide, HERE, text('BU_22'), look('Quick guide 2')],
  ['Guide to the modes', 'QEN8', guide, times(9, text('BU_22')), HERE, text('BU_22'), look('Guide to the ambience'), text('BU_22'), look('Guide to the presets'), id('Close')],
]);

/**
 * What both timers of `tea` have in common. Each takes a copy by spreading and then sets its own
 * fields, so this object itself stays as it is.
 */
const timer = { sound: 0, seconds: 60, state: 'off', endsAt: 0 };
/**
 * `state` comes after the spread and so wins over 'off': `tea('ringing')` gives Tea the state
 * 'ringing', while Nap keeps 'off'. The ids are fixed, so the list that is sent later names the
 * same two timers as the patch at the start. 'Timer ringing' needs both calls: it reaches the home
 * with nothing ringing, and only then does the change come. The result must be plain data, since
 * it goes into the page as JSON.
 */
const tea = (state) => ({
  timers: [
    { ...timer, id: '260101120000', label: 'Tea', state },
    { ...timer, id: '260101130000', label: 'Nap' },
  ],
});

// biome-ignore format: one walk to a line
const relaxing = area('relax', [
  ['Soundscapes', 'ORB6', audio, id('SoundScapeSettingCardSetting')],
  ['Soundscape player', { device: 'LUN7', once: true }, audio, id('SoundScapeSettingCardSetting'), nth('button', -1), untilEnabled('BU_54'), nth('button', -1), until('KnobButton'), HERE, id('KnobButton'), look('Soundscape, details')],
  ['Timers', 'ORB6', system, id('PrivateTimerSettingCardSetting')],
  ['Timer ringing', { device: 'ORB6', patch: tea('off'), once: true }, change(tea('ringing')), until('ME_219')],
  ['Timer editor', { device: 'ORB6', once: true }, system, id('PrivateTimerSettingCardSetting'), text('BU_41'), HERE, text('OP_76'), look('Alarm sound'), id('Close'), text('OP_74'), look('Timer name'), cancel, ifShown('BU_09', text('BU_09')), ifShown('スタート', text('スタート')), look('Timer running'), back, look('Timers, one running')],
]);

/**
 * Starts on the home and ends in the developer settings. The first seven taps are made on the
 * product page, the other seven in the menu, with `goHome` between them because the menu is opened
 * from the home. `goHome` can stand here as a step, for `take` calls it with the page and it
 * ignores the visit. After `close` the menu is opened once more, before DebugSettings is looked
 * for. What this changes stays, hence `once` in the walk.
 */
const unlock = [
  product,
  times(7, text('OP_14')),
  goHome,
  menu,
  times(7, text('Norvek')),
  close,
  menu,
  id('DebugSettings'),
];
/** Only a build with Fast Pair rows has it. */
const FAST_PAIR = 'GFPSカラー設定';
/**
 * Names for `toggle`, which puts them into a selector for `aria-label` as they are, with no look
 * into the texts. They must match letter for letter in whatever language the walk runs, and can
 * hold no double quote. The walk taps all four and then restarts the app before it visits the
 * other screens. Even with the third one tapped, the row of `FAST_PAIR` may be absent, so it is
 * passed with `ifShown`.
 */
const SWITCHES = [
  'ローカルファイルを使用してFWアップデートする',
  '開発者用の製品機能を有効化する',
  'GFPSカラー設定を表示する',
  '通知テスト画面を有効にする',
];

// biome-ignore format: one walk to a line
const developer = area('developer', [
  ['Developer mode', { device: 'ORB6', once: true }, unlock, HERE, text('ユーザーデバッグ設定'), SWITCHES.map(toggle), look('Developer switches'), restart(() => {}), until('DeviceHomeInfo'),
    appSettings, id('BackgroundConnectionSetting'), look('Background connection'), back, id('LanguageSetting'), look('Language'), back, id('NotificationTest'), look('Notification test'), goHome,
    system, text('FU_CU_19'), text('REGISTER SETTING'), look('Touch registers'), goHome,
    product, look('Product, for developers'), ifShown(FAST_PAIR, text(FAST_PAIR), look('Fast Pair'), back), text('ME_024'), look('Firmware from a file'), back, text('コマンド送信モード画面へ遷移'), look('Commands'), text('EQ Test'), look('Equalizer test')],
  ['360RA hooks', { device: 'LUN6', once: true }, route('Rudi360raHooksSample'), until('clearAppData')],
]);

/**
 * Needs the home in front. 'One by the phone' in the list below restarts the app first, and so
 * waits for DeviceHomeInfo before it takes these steps.
 */
const rudi360ra = [audio, id('CustomizeVavid360Ra')];
/**
 * Stands twice in '360RA measurement', after RA_14_01 and after RA_14_02. `until` allows 40
 * seconds for RA_30, longer than a tap would wait. The last radio is chosen, however many there
 * are. The choice is not confirmed here: the walk taps RA_32 itself, which leaves room for the
 * stop 'Photo choice' the first time.
 */
const capture = [text('RA_27'), until('RA_30'), nth('radio', -1)];

// biome-ignore format: one walk to a line
const spatial = area('360ra', [
  ['360RA', 'LUN6', rudi360ra, HERE, id('HandlingPhoto'), look('360RA photos explained'), close, text('RA_11'), look('Ears'), text('RA_14_01'), until('RA_108'), look('Camera guide'), text('OK'), look('Ear camera')],
  ['360RA by the phone', { device: 'LUN6', once: true }, restart((phone) => phone.set({ certified360ra: true })), until('DeviceHomeInfo'), rudi360ra],
  ['360RA measurement', { device: 'OPA1', once: true }, rudi360ra, text('RA_11'), text('RA_14_01'), text('OK'), capture, look('Photo choice'), text('RA_32'), look('Crop'), nudge, text('RA_44'), until('RA_47'), look('Cropped ear'), text('OP_27'), text('RA_14_02'), capture, text('RA_32'), nudge, text('RA_44'), text('OP_27'), text('BU_38'), until('RA_54'), HERE, text('BU_22'), until('RA_62_01'), look('Music apps'), text('RA_62_01'), look('Optimisation')],
]);

/**
 * An area that is missing from this list is never walked. `flat` opens one level, so the result is
 * a list of walks whose steps are untouched. Groups keep this order, and they reach across areas:
 * 'Home ORB6' and 'Hear-through' start alike and can share a page. Words on the command line mean
 * the titles given to `area`, not these constants, and case counts: `sound` takes that area,
 * `Sound` the two walks that begin with Soundscape.
 */
export const walks = [
  start,
  home,
  sound,
  equalizers,
  keyScreens,
  management,
  firmware,
  locator,
  support,
  relaxing,
  developer,
  spatial,
].flat();
