// Where development tools would hear of each step from page to page. Nothing listens.
export function pushDevtoolsNavigationEntry(_entry?: unknown) {}
export function popDevtoolsNavigationEntry() {}
export function replaceDevtoolsNavigationEntry(_entry?: unknown) {}
