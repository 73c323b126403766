/** The life of the app: the start, which runs once per process, and the screens, which come and go. */
import { logDebug, logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { setFirebaseUserProperty } from '../Analytics/Consent';
import { e2eTestMode } from '../DeveloperSettings/DebugFlags';
import { AppSetup } from './AppSetup';
import { AppStatusFunc } from './AppStatusFunc';
import { AppStatus } from './AppStatusState';
import { attempt, runSteps, type StartStep } from './startSteps';

/**
 * What the manager drives. The entry hands it in, because several of these services ask the manager in
 * their turn.
 */
export interface AppServices {
  startSteps: readonly StartStep[];
  /** Shows the screens that a test run looks at from outside. */
  testTour: () => Promise<void>;
  /** Last, and whatever went wrong before. */
  startConnectionManager: () => unknown;
  /** The screens are there. */
  onMounted?: () => Promise<void>;
  /** Android: a device stays connected while there are no screens. */
  background?: {
    isActive: () => boolean;
    /** The screens are back and find the device connected. */
    onScreensReturned: () => unknown;
    stopService: () => unknown;
  };
}

let provided: AppServices | undefined;
let isStarted = false;
let isMounted = false;

function services(): AppServices {
  if (!provided) throw new Error('AppManagerFunc has no services: import startUp first');
  return provided;
}

const isBackgroundActive = () => services().background?.isActive() ?? false;

/** True after opening a wizard. A user who never finished the set-up gets all of it. */
function navigateToSetupIfNeed(): boolean {
  if (AppSetup.needsSetup()) {
    navigate('AppSetup');
    return true;
  }
  if (AppSetup.hasNewEula() || AppSetup.hasNewPrivacyPolicy()) {
    navigate('AppSetupUpdated');
    return true;
  }
  return false;
}

function onAppLaunchComplete(): void {
  if (navigateToSetupIfNeed()) {
    AppStatusFunc.setStatus(AppStatus.SETUP);
    return;
  }
  setFirebaseUserProperty().catch(logDebugError);
  AppStatusFunc.setStatus(AppStatus.ACTIVE);
}

async function runTestTour(tour: () => Promise<void>): Promise<void> {
  logDebug('start~~~~~~~~~~~~~~~~~~~');
  await attempt({ name: 'test tour', run: tour });
  await AppSetup.load();
  onAppLaunchComplete();
}

const isLaunching = () => AppStatusFunc.getRefStatus() === AppStatus.LAUNCHING;

export const AppManagerFunc = {
  provide(given: AppServices): void {
    provided = given;
  },

  /** Called by the screens, or by Android's background connection when there are none. */
  async start(): Promise<void> {
    if (isStarted) return;
    isStarted = true;
    const { startSteps, testTour, startConnectionManager: run } = services();
    await runSteps(startSteps);
    if (await e2eTestMode()) await runTestTour(testTour);
    await runSteps([{ name: 'connection manager', run, inBackground: true }]);
  },

  notifyAppMounted(): void {
    logDebug('AppManagerFunc: onAppMounted');
    isMounted = true;
    services().onMounted?.().catch(logDebugError);
    if (isBackgroundActive()) {
      // Still ACTIVE if the device came after the screens had gone, and only a change shows its screen.
      AppStatusFunc.setStatus(AppStatus.BACKGROUND_ONLY_ANDROID);
      services().background?.onScreensReturned();
      // Whoever's earbuds start the app each time sees no launch, which would ask this.
      AppStatusFunc.setStatus(navigateToSetupIfNeed() ? AppStatus.SETUP : AppStatus.ACTIVE);
    } else {
      AppStatusFunc.setStatus(AppStatus.LAUNCHING);
    }
    AppManagerFunc.start().catch(logDebugError);
  },

  notifyAppUnmounted(): void {
    logDebug('AppManagerFunc: onAppUnmounted');
    isMounted = false;
    if (isBackgroundActive()) AppStatusFunc.setStatus(AppStatus.BACKGROUND_ONLY_ANDROID);
    else services().background?.stopService();
  },

  /** The splash has gone. It may be quicker than the start, so the set-up record is waited for. */
  async notifyLaunchComplete(): Promise<void> {
    if (!isLaunching() || (await e2eTestMode())) return;
    await AppSetup.load();
    if (isLaunching()) onAppLaunchComplete();
  },

  async notifySetupComplete(): Promise<void> {
    if (AppStatusFunc.getRefStatus() === AppStatus.SETUP) AppStatusFunc.setStatus(AppStatus.ACTIVE);
  },

  isAppMounted: () => isMounted,
};
