/*
 * Asks for a rewritten description as soon as it is mounted, then shows the waiting, the failure
 * or the result. A Polishing object holds the state of the request and the view follows it through
 * a subscription. Retrying and asking for another version both begin again with force, and
 * accepting hands the text to onUse. Work and education share the view and differ in their
 * requests and waiting message.
 */
import { useEffect, useState, useSyncExternalStore } from 'react'
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  type Described,
  getAIEducationDescriptionStatus,
  getAIWorkDescriptionStatus,
  optimizeEducationDescription,
  optimizeWorkDescription,
} from '@/page/profile/edit/description/aiDescription'
import { Polishing, type PolishRequests } from '@/page/profile/edit/description/Polishing'

export interface PolishInput {
  /** What the member has written. */
  text: string
  experience?: Described
  /** Takes the new text over. */
  onUse: (text: string) => void
}

interface Props extends PolishInput, PolishRequests {
  /** Shown while the server writes. */
  pendingMessage: string
}

const { Panel, Waiting, Words, Buttons, ButtonBox, Result } = makeParts(tokens => ({
  Panel: view({ flexShrink: 1, minHeight: 200, paddingHorizontal: 16 }),
  Waiting: view({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 140 }),
  Words: textPart({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: tokens['common-secondary'] }),
  Result: textPart({ paddingVertical: 8, fontSize: 16, lineHeight: 26, color: tokens['common-primary'] }),
  Buttons: view({ flexDirection: 'row', gap: 12, paddingTop: 12 }),
  ButtonBox: view({ flex: 1 }),
}))

/** Writes the text anew, and offers it. */
export function DescriptionPolish({ text, experience, onUse, pendingMessage, ...requests }: Props) {
  // Made once for the life of the view, so requests that change in a later render are not picked
  // up.
  const [polishing] = useState(() => new Polishing(requests))
  const { answer, isTimedOut, error } = useSyncExternalStore(polishing.subscribe, polishing.getState)
  // Reads the text and experience of the latest render, so a retry sends what stands there now,
  // while a change in them does not start a request by itself.
  const begin = useEffectEvent((force?: boolean) => void polishing.begin(text, experience, force))
  // Starts once on mount, as the object never changes, and stops on unmount so that the work does
  // not outlive the view.
  useEffect(() => {
    begin()
    return polishing.stop
  }, [polishing])

  const again = (label: string) => (
    <ButtonBox>
      <Button type="button_xl_block_gray_round" onClick={() => begin(true)}>
        {label}
      </Button>
    </ButtonBox>
  )
  // A request that is pending but has timed out passes this by and ends in the failure view, where
  // it can be tried again.
  if (answer.status === 'pending' && !isTimedOut) {
    return (
      <Panel>
        <Waiting>
          <LoadingIcon />
          <Words>{pendingMessage}</Words>
        </Waiting>
      </Panel>
    )
  }
  const { text: result } = answer
  // Any finished answer without text counts as a failure. The words come from the error if there
  // is one, then from the timeout, then from the general message.
  if (!result) {
    return (
      <Panel>
        <Waiting>
          <Words>{error || (isTimedOut ? '润色花的时间有点长，请稍后再试' : '这次没有润色成功')}</Words>
        </Waiting>
        <Buttons>{again('再试一次')}</Buttons>
      </Panel>
    )
  }
  return (
    <Panel>
      <ScrollView>
        <Result selectable>{result}</Result>
      </ScrollView>
      <Buttons>
        {again('换一版')}
        <ButtonBox>
          <Button type="button_xl_block_blue_round" onClick={() => onUse(result)}>
            使用这段文字
          </Button>
        </ButtonBox>
      </Buttons>
    </Panel>
  )
}

/**
 * The requests stand after the spread input, so nothing in the input can replace them.
 */
export const WorkDescriptionPolish = (input: PolishInput) => (
  <DescriptionPolish
    {...input}
    optimizeDescription={optimizeWorkDescription}
    getDescriptionStatus={getAIWorkDescriptionStatus}
    pendingMessage="正在润色工作经历…"
  />
)

export const EducationDescriptionPolish = (input: PolishInput) => (
  <DescriptionPolish
    {...input}
    optimizeDescription={optimizeEducationDescription}
    getDescriptionStatus={getAIEducationDescriptionStatus}
    pendingMessage="正在润色在校经历…"
  />
)
