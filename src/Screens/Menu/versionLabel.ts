import { checkActiveDebugSettings } from '../../Logics/DeveloperSettings/DebugFlags';
import { phone } from '../../Native/phone';

/** The last two digits of a build number tell its stage and its count within that stage. */
function stageOf(buildNumber: string): string {
  const build = Number(buildNumber) % 100;
  if (build >= 90) return `RC${build - 90}`;
  return build >= 50 ? `β${build - 50}` : `α${build}`;
}

/** The app's version; developers also see the stage of the build. */
export function versionLabel(): string {
  const { version, buildNumber } = phone().appInfo;
  return `${version} ${checkActiveDebugSettings() ? stageOf(buildNumber) : ''}`;
}
