import { messages } from '../../Localization/messages';
import { logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';

const DID_SETUP = 'app_tutorial_flag';
const EULA_VERSION = 'EulaAgreedVersionKey';
const PRIVACY_POLICY_VERSION = 'PrivacyPolicyReadVersionKey';

let didSetup = false;
let agreedEula: string | null = null;
let readPrivacyPolicy: string | null = null;

/** A value that cannot be read counts as absent. */
const read = (key: string) =>
  getDataWithKey(key).catch((error: unknown) => {
    logDebugError(error);
    return null;
  });

let loading: Promise<void> | undefined;

async function load(): Promise<void> {
  didSetup = (await read(DID_SETUP)) !== null;
  agreedEula = await read(EULA_VERSION);
  readPrivacyPolicy = await read(PRIVACY_POLICY_VERSION);
}

/** What the user has been through: the first-run set-up, and the versions of the terms. */
export const AppSetup = {
  /** Reads once; whoever calls later waits for the same reading. */
  load: (): Promise<void> => {
    loading ??= load();
    return loading;
  },

  needsSetup: () => !didSetup,
  hasNewEula: () => agreedEula !== messages.EULA_VERSION,
  hasNewPrivacyPolicy: () => readPrivacyPolicy !== messages.PRIVACY_POLICY_VERSION,

  // Each is in force at once, so that a failing storage does not hold the user up.

  async completeSetup(): Promise<void> {
    didSetup = true;
    await setDataWithKey('1', DID_SETUP);
  },

  async checkEula(): Promise<void> {
    agreedEula = messages.EULA_VERSION;
    await setDataWithKey(agreedEula, EULA_VERSION);
  },

  async checkPrivacyPolicy(): Promise<void> {
    readPrivacyPolicy = messages.PRIVACY_POLICY_VERSION;
    await setDataWithKey(readPrivacyPolicy, PRIVACY_POLICY_VERSION);
  },
};
