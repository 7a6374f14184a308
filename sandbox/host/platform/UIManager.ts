/*
 * Lets callers that hold handles measure views: nodeOf turns each handle into what the browser's
 * version takes. The rest comes from WebUIManager, spread first so that the methods here win.
 */
import { UIManager as WebUIManager } from 'react-native-web'
import { nodeOf } from './findNodeHandle'
import { nativeViews } from './nativeViews'

type Measure = (view: unknown, ...rest: unknown[]) => void
const web = WebUIManager as unknown as Record<'measure' | 'measureInWindow' | 'measureLayout', Measure>

export const UIManager = {
  ...WebUIManager,
  hasViewManagerConfig: (name: string) => Boolean(nativeViews[name]),
  // A known view has an empty Commands to look into; null means unknown.
  getViewManagerConfig: (name: string) => (nativeViews[name] ? { Commands: {} } : null),

  // The browser's version knows views, not their handles.
  measure: (view: unknown, answer: unknown) => web.measure(nodeOf(view), answer),
  measureInWindow: (view: unknown, answer: unknown) => web.measureInWindow(nodeOf(view), answer),
  // The failure callback comes before the success one.
  measureLayout: (view: unknown, relativeTo: unknown, onFail: unknown, onSuccess: unknown) =>
    web.measureLayout(nodeOf(view), nodeOf(relativeTo), onFail, onSuccess),
}
