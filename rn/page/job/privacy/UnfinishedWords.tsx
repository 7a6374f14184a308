/*
 * Builds one sentence from two lists of row names, where each list adds its part only if it has
 * names.
 */
import { Text } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { mostWishes } from '@/page/job/preference/preferenceRules'
import type { Unfinished } from '@/page/job/privacy/safeTexts'

/** What leaving now would lose, and why. */
export function UnfinishedWords({ emptyPrefer, maxPrefer }: Unfinished) {
  const { tokens } = useTheme()
  // Two names such as 期望职位 and 期望薪资 become one blue run, 期望职位、期望薪资, while the brackets around it
  // keep the colour of the surrounding text.
  const namesOf = (names: readonly string[]) => <Text style={{ color: tokens['common-blue'] }}>{names.join('、')}</Text>
  return (
    <>
      偏好设置中
      {emptyPrefer.length > 0 ? <>[{namesOf(emptyPrefer)}]未完善</> : null}
      {emptyPrefer.length > 0 && maxPrefer.length > 0 ? '，' : null}
      {maxPrefer.length > 0 ? (
        <>
          [{namesOf(maxPrefer)}]最多添加{mostWishes}个
        </>
      ) : null}
      ，现在退出，偏好设置将不会保存
    </>
  )
}
