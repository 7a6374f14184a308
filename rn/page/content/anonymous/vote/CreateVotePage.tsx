/*
 * Puts the vote editor together: a title bar with the buttons to close and to create, and the form
 * below. State and sending live in useCreateVote; this page splits what that hook returns between
 * the bar and the form. Its own part is the reference to the subject field, which gets the focus
 * shortly after the page opens.
 */
import { useEffect, useRef } from 'react'
import type { TextInput } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { useTheme } from '@/components/theme/useTheme'
import { CreateVoteView } from '@/page/content/anonymous/vote/CreateVoteView'
import { useCreateVote } from '@/page/content/anonymous/vote/useCreateVote'

const createLook = { width: 52, marginRight: 6, paddingHorizontal: 0 }

/** Writes a vote, for a post that is being written or as a post of its own. */
export default function CreateVotePage() {
  const { isDark } = useTheme()
  useStatusBarStyle({ barLightStyle: !isDark })
  const subject = useRef<TextInput>(null)
  // What is not taken out by name here goes to the form as it is, so a new field returned by the
  // hook also becomes a prop of CreateVoteView.
  const { isSending, createVote, closePage, ...vote } = useCreateVote()

  useEffect(() => {
    // The page is still sliding in.
    const timer = setTimeout(() => subject.current?.focus(), 500)
    // A page closed within the half second must not have its timer fire afterwards.
    return () => clearTimeout(timer)
  }, [])

  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="创建投票"
          leftComponent={<ImageIcon source={DefaultIcons.close} label="关闭" onPress={closePage} />}
          rightComponent={
            <Button type="button_xs_exact_blue_round" style={createLook} sending={isSending} onClick={createVote}>
              创建
            </Button>
          }
        />
      }
    >
      <CreateVoteView subjectRef={subject} {...vote} />
    </Page>
  )
}
