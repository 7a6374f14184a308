/*
 * Draws the larger panels a page can ask for: grouped tags to tick, reasons for disliking
 * something, and a text field at the bottom. Each reads a JSON record, fills in usual words and
 * shows one overlay, whose handlers carry the choice back. Tags are saved before the page hears of
 * them, and the text field keeps its draft in the host's storage.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { InputPanel, PanelMethods, TaggedDialog } from '@/core/host/methods/PanelMethods'
import type { HostParts } from '../HostParts'
import { saveTags } from '../saveTags'

/**
 * The second parameter defaults to the host itself, which gives its two parts names without a
 * function body.
 */
export const panelMethods = (host: HostParts, { overlays, storage } = host): PanelMethods => ({
  native_show_tagged_dialog(text, onCancel, onConfirm) {
    const dialog = readJson<Partial<TaggedDialog>>(text, {})
    const { title = '', unselected_tip = '', button1 = '取消', button2 = '确定', groups = [] } = dialog
    overlays.show({
      kind: 'ticks',
      title,
      emptyTip: unselected_tip,
      buttons: [button1, button2],
      groups: groups.map(group => ({
        title: group.title,
        items: group.data.map(({ name, selected }) => ({ text: name, isTicked: Boolean(selected) })),
      })),
      onConfirm: async ticked => {
        const saved = await saveTags(host, dialog, ticked)
        // The page is told what `saveTags` returned, and only if that is truthy.
        if (saved) onConfirm(toJson(saved))
      },
      onCancel,
    })
  },

  show_unwill_panel(_react_id, panel, answer) {
    const { unwills } = readJson(panel, { fid: 0, unwills: [], w: 0, h: 0, x: 0, y: 0 })
    // Reasons come either as a list or as a record with `items`; a record without them gives an
    // empty sheet.
    const reasons = Array.isArray(unwills) ? unwills : (unwills.items ?? [])
    overlays.show({
      kind: 'sheet',
      title: '不感兴趣',
      options: reasons.map(reason => ({ text: reason.text, onPress: () => answer(toJson(reason)) })),
    })
  },

  show_inputpanel_at_bottom_spread(_react_id, text, answer) {
    const panel = readJson<Partial<InputPanel>>(text, {})
    const { cacheKey, hint = '', sendBtnTitle = '发送', showCheckBox, checkBoxText = '', checkBoxSelected } = panel
    // Without a cacheKey this name ends in 'undefined'. The checks at the read and the write keep
    // such panels from sharing one draft.
    const draft = `draft:${cacheKey}`
    overlays.show({
      kind: 'editor',
      title: '',
      hint,
      text: (cacheKey && storage.getItem(draft)) || '',
      button: sendBtnTitle,
      least: 1,
      most: 2000,
      tick: showCheckBox ? { text: checkBoxText, isTicked: Boolean(checkBoxSelected) } : undefined,
      onWrite: written => cacheKey && storage.setItem(draft, written),
      onSend(written, { isTicked = false } = {}) {
        // The draft goes before the answer, so a panel with the same key opened in response starts
        // empty.
        storage.removeItem(draft)
        answer(toJson({ text: written, checkBoxSelected: isTicked }))
      },
    })
  },

  getEmoji() {},
})
