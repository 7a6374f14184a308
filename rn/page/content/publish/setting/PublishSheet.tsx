/*
 * Frames a settings page as a sheet with a centred title, a close mark and a body that scrolls.
 * Visibility and both callbacks pass straight through to `ModalPanel`, and the mark calls the same
 * `onClose`, so the page decides what closing means.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { CloseMark } from '@/components/overlay/CloseMark'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { Sheet } from '@/components/overlay/Sheet'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'

interface Props {
  title: string
  visible: boolean
  onClose: () => void
  onDismiss: () => void
  children: ReactNode
}

/**
 * The body is as tall as its content, then shrinks and scrolls once the sheet has no more room,
 * while the head stays in place.
 */
const { Head, Title, Body } = makeParts(tokens => ({
  Head: view({ alignItems: 'center', justifyContent: 'center', height: 52 }),
  Title: text({ fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
  Body: part(ScrollView, { flexGrow: 0, flexShrink: 1 }),
}))

const middle = { top: 'auto' } as const
const content = { paddingHorizontal: 16, paddingBottom: 16 }

/** A sheet over the host's editor. It is a page of its own, so the back button closes that and asks nobody. */
export const PublishSheet = ({ title, children, ...sheet }: Props) => (
  <ModalPanel inPage hasCloser {...sheet}>
    <Sheet>
      <Head>
        <Title accessibilityRole="header">{title}</Title>
        <CloseMark onPress={sheet.onClose} style={middle} />
      </Head>
      <Body contentContainerStyle={content}>{children}</Body>
    </Sheet>
  </ModalPanel>
)
