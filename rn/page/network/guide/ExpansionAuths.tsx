/*
 * Shows one switch for each permission that the server lists, and nothing while the list is
 * loading or empty. Each switch keeps its own state and gives SwitchItem the ways to save, to ask
 * again and to take over a value.
 */
import { useState } from 'react'
import { SwitchItem } from '@/components/choice/SwitchItem'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { type ExpansionAuth, getAuthList, setAuthStatus } from '@/page/network/guide/expNewApi'

const { Block, Title } = makeParts(tokens => ({
  Block: view({ marginHorizontal: 12, marginBottom: 12, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
  Title: text({ padding: 16, paddingBottom: 0, fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** What the member can allow, so that more people are found. */
export function ExpansionAuths() {
  const { data: { list = [] } = {} } = useRecord({ fetcher: getAuthList })
  return list.length > 0 ? (
    <Block>
      <Title>打开后，能找到更多认识的人</Title>
      {list.map(auth => (
        <AuthSwitch key={auth.auth_type} auth={auth} />
      ))}
    </Block>
  ) : null
}

function AuthSwitch({ auth: { auth_type, title = '', desc, is_auth } }: { auth: ExpansionAuth }) {
  // Three states: undefined means that the server did not say, which differs from off.
  const [isOn, setOn] = useState(is_auth === undefined ? undefined : Boolean(is_auth))
  // The server takes 1 or 0, the switch true or false, so values are converted in both directions.
  const course = {
    save: (isAllowed: boolean) => setAuthStatus(auth_type, Number(isAllowed)),
    // Fetches the whole list again to learn one value; a permission that is no longer listed gives
    // undefined.
    async ask() {
      const { list } = await getAuthList()
      const known = list?.find(auth => auth.auth_type === auth_type)
      return known?.is_auth === undefined ? undefined : Boolean(known.is_auth)
    },
    tell: setOn,
  }
  return <SwitchItem title={title} desc={desc} isOn={isOn} course={course} />
}
