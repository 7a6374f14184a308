import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { mapOf, number, text } from '@/core/record/values'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'

/** The pictures of the lottery, by names such as "Card550". */
export type WheelActivity = Partial<Record<string, string>>

const fetchWheel = async (params?: object): Promise<WheelActivity> => {
  const reply = await kel_get('bizmember/activity/api/get_fly_wheel_activity', params, AppConfig.node)
  return readAs(record({ fly_wheel_activity: mapOf(text) }))(reply).fly_wheel_activity ?? {}
}

interface SetStatic {
  type: 'set-static'
  payload: { value: WheelActivity }
}

/** Loads it into the context of the iPhone's pages. A failure changes nothing there. */
export function getWheelConfig(params: object, dispatch: (action: SetStatic) => unknown) {
  fetchWheel(params).then(
    value => dispatch({ type: 'set-static', payload: { value } }),
    () => {},
  )
}

export function useFlyWheelConfig() {
  const { data = {}, mutate } = useSWR('wheel_config', () => fetchWheel(), { revalidateIfStale: false })
  return { data, mutate }
}

const usualTime = 18_000

/** Tells that the member has won the discount. Answers when that ends, in milliseconds. */
export const sendWonTheLotteryUser = () =>
  kel_get('/bizmember/api/send_won_the_lottery_user', undefined, HOST)
    .then(readAs(record({ expire_time: number })), (): { expire_time?: number } => ({}))
    .then(({ expire_time }) => expire_time ?? Date.now() + usualTime)
