/*
 * Chooses between the tabbed talks and the single list, once a server variable has been fetched
 * through the record loader.
 */
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { getVariables } from '@/core/variables/getVariables'
import { RecentCommunicationList } from '@/page/job/contact/RecentCommunicationList'
import { TabbedChats } from '@/page/job/contact/TabbedChats'

const optimised = 'recent_communication_optimization2.0'

/**
 * The comparison is with the string '1': '1' gives tabs, while '0' or any other value gives the
 * single list.
 */
const getLayout = () =>
  getVariables({ [optimised]: '' }).then(variables => ({ isTabbed: variables[optimised] === '1' }))

/** With whom the member has talked about jobs lately. The server decides whether in tabs. */
export function RecentChats(_props: { tabLabel?: string }) {
  const layout = useRecord({ fetcher: getLayout })
  return (
    <RecordLoader record={layout}>
      {({ isTabbed }) => (isTabbed ? <TabbedChats /> : <RecentCommunicationList />)}
    </RecordLoader>
  )
}
