import type { Json } from '@/core/host/Json'

export interface NavigationMethods {
  open_schema: (react_id: string, target: string, done: () => void) => void
  open_schema_v2: (react_id: string, route: string, data: Json<object>, done: () => void) => void
  open_web: (address: string, title: string, flag: boolean, data: Json<object> | null) => void
  open_web_with_data: (address: string, title: string, flag: boolean, empty: '', options: Json<object>) => void
  open_rn_page: (page: Json<{ component: string }>) => void
  is_support_schema: (react_id: string, route: string, answer: (text: Json<{ support: number }>) => void) => void
  native_friends_filter: (filter: Json<{ title: string; key: string }>) => void
  isTopPage: (react_id: string, answer: (text: Json<{ result: number }>) => void) => void
  close_self: (react_id: string) => void
  closePage: (react_id: string, animated: boolean) => void
  close: () => void
  startWorkflow: (react_id: string, steps: unknown, options: unknown, flag: boolean) => void
  finishWithResult: (react_id: string, result: Json<object>, code: number) => void
}
