/**
 * A control or page of the app by the name that it has for tests: the newest, since an older one may
 * still be moving out.
 */
export const byId = (page, name) => page.getByTestId(`jp.co.norvek.quellin:id/${name}`).last();
