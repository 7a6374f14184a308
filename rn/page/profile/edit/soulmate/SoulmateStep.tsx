/*
 * Puts a title bar with a way back and a save button around the fields of a page. The info record
 * steers both halves: the save button appears once there is data, and RecordLoader decides whether
 * the children are drawn. Values and saving stay with the page, which hands in its own submit.
 */
import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useTheme } from '@/components/theme/useTheme'
import { useLeave } from '@/core/form/useLeave'
import type { RecordStatus } from '@/core/list/useRecord'
import type { SoulmateInfo } from '@/page/person/soulmateApi'

interface Props {
  title: string
  info: RecordStatus<SoulmateInfo>
  isChanged: boolean
  onSave: () => void
  children: ReactNode
}

/** What the pages of this profile have in common: nothing is edited before the server has said what there is. */
export function SoulmateStep({ title, info, isChanged, onSave, children }: Props) {
  const { tokens } = useTheme()
  // The way back goes through here instead of straight to closing, so that unsaved changes can be
  // taken into account.
  const leave = useLeave(isChanged)
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={
        <TitleBar
          title={title}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={info.data ? <RightButton onPress={onSave}>保存</RightButton> : null}
        />
      }
    >
      <RecordLoader record={info}>{() => children}</RecordLoader>
    </Page>
  )
}
