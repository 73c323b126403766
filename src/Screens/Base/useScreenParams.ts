import { useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from '../../Utils/RouteName';

type Given<Params> = undefined extends Params ? Partial<NonNullable<Params>> : Params;

/** What the screen of this route was opened with; an empty record where that was nothing. */
export function useScreenParams<Name extends RouteName>(route: Name): Given<RouteParams[Name]>;
export function useScreenParams(): object {
  return useRoute().params ?? {};
}
