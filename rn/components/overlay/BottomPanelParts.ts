/*
 * Holds the parts of a floating panel: a layout that keeps it at the lower edge and clear of the
 * keyboard, a layer over the whole area that can be pressed, the card and the place for its cross.
 */
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

/** A card that floats above the screen's lower edge, and what lies around it. */
export const BottomPanelParts = makeParts(tokens => ({
  PopupLayout: part(KeyboardAvoidingView, { flex: 1, height: '100%', justifyContent: 'flex-end' }),
  ShadowLayer: touchable({ position: 'absolute', inset: 0 }),
  PanelContainer: view({
    alignItems: 'center',
    marginHorizontal: 16,
    padding: 32,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Closer: touchable({
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    opacity: 0.3,
  }),
}))

/**
 * Kept apart from `PanelContainer`, so the card has this distance only where the style is added.
 */
export const { panelMargin } = StyleSheet.create({ panelMargin: { marginBottom: calcPaddingBottom() } })
