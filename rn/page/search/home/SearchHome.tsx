import { EmptyPageView } from '@/components/empty/EmptyPageView'

/** What stands under the field before a word is typed: the history, recommended words, the boards. */
export const SearchHome = () => <EmptyPageView title="搜索" subtitle="搜人脉、公司、职位和内容" />
