/*
 * Samples of a setting's row: first its looks, drawn with plain `SwitchRow`s, then live ones whose
 * saves are answered after a delay. A live one keeps its record in local state, which `tell` sets,
 * so a tap can run its whole course without a server.
 */
import { delay } from 'es-toolkit'
import { useState } from 'react'
import { SwitchItem } from '@/components/choice/SwitchItem'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { SwitchRow } from '@/components/choice/SwitchRow'
import type { Samples } from '@/components/sample/Samples'

const title = '隐身访问他人主页'
const onPress = () => {}
/**
 * The two failures differ in `err_body`: the refusal has one, the lost answer has none.
 */
const refuse = () => delay(1000).then(() => Promise.reject({ msg: '暂时不能修改', err_body: {} }))
const lose = () => delay(1000).then(() => Promise.reject({ msg: '网络连接失败，请检查网络' }))

interface Props {
  save: () => Promise<unknown>
  /** What the server says when the answer was lost. */
  ask?: () => Promise<boolean>
}

/**
 * Unless told otherwise, `ask` answers on, so a first tap whose answer is lost still ends as on.
 */
function Alive({ save, ask = async () => true }: Props) {
  const [isOn, setOn] = useState<boolean | undefined>(false)
  return <SwitchItem title={title} isOn={isOn} course={{ save, ask, tell: setOn }} />
}

const { Main, Line } = SwitchItemStyles

/**
 * `wished={false}` is a change under way, towards off; only a missing `wished` means that nothing
 * is.
 */
export default {
  name: 'SwitchItem',
  states: {
    每种状态: (
      <Main>
        <SwitchRow title="关" isOn={false} onPress={onPress} />
        <Line />
        <SwitchRow title="正在打开" isOn={false} wished onPress={onPress} />
        <Line />
        <SwitchRow title="开" isOn onPress={onPress} />
        <Line />
        <SwitchRow title="正在关闭" isOn wished={false} onPress={onPress} />
        <Line />
        <SwitchRow title="不知道" desc="没有人知道它是开还是关" isOn={undefined} onPress={onPress} />
        <Line />
        <SwitchRow title="正在询问" isOn={undefined} isAsking onPress={onPress} />
      </Main>
    ),
    '慢，但同意': <Alive save={() => delay(2000)} />,
    拒绝: <Alive save={refuse} />,
    '没有回音，其实已打开': <Alive save={lose} />,
    '没有回音，也问不到': <Alive save={lose} ask={lose} />,
  },
} satisfies Samples
