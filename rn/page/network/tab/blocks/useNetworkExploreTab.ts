import { useRef, useState } from 'react'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getCompanyKPTabEntry } from '@/page/network/keyPerson/companyKpApi'

const exploreEntry = record({ title: filledText, desc: text, avatars: listOf(text), url: text }, 'title')

/** A kind of people whom the member may want to meet. */
export interface ExploreEntry extends Shaped<typeof exploreEntry> {}

const exploreTab = record({ data: listOf(exploreEntry), total: number })

/** The good answer to the latest question stays. `init` says whether one has come, or has failed. */
function useExplored<Info extends object>(ask: () => Promise<Info | undefined>) {
  const [info, setInfo] = useState<Info>()
  const [init, setInit] = useState(false)
  const questions = useRef({ asked: 0, answered: 0 }).current
  const loadData = useEffectEvent(async (): Promise<Partial<Info>> => {
    const question = ++questions.asked
    const reply = await ask().catch(() => undefined)
    if (reply && question > questions.answered) {
      questions.answered = question
      setInfo(reply)
    }
    setInit(true)
    return reply ?? {}
  })
  return { init, info, loadData }
}

/** Whom the member may discover, by what they share. */
export const useNetworkExploreTab = () => useExplored(() => kt_get('contact/network_explore/tab').then(exploreTab))

/** How many there are of one kind. */
export const useNetworkExploreCount = (dtype = '') =>
  useExplored(() => kt_get('contact/network_explore/cnt', { dtype }).then(record({})))

/** Who decides in companies, for members who may want to know. */
export const useCompanyKPEntry = () => useExplored(getCompanyKPTabEntry)
