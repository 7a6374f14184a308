import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { Dimensions, Easing, Image } from 'react-native'
import { Button } from '@/components/button/Button'
import type { ButtonType } from '@/components/button/ButtonType'
import { CloseMark } from '@/components/overlay/CloseMark'
import { DialogContent, type DialogTexts } from '@/components/overlay/DialogContent'
import { dialogButtons } from '@/components/overlay/dialogButtons'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import type { Motion } from '@/components/overlay/useReveal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

type Flag = boolean | 0 | 1

export interface DialogData extends DialogTexts {
  /** Gives the picture the whole width, and the height that belongs to it. */
  imgAutoHeight?: Flag
  confirmText?: string
  cancelText?: string
  confirmStyle?: ButtonType | ''
  cancelStyle?: ButtonType | ''
  /** Each handler stands in the place of the closing: the caller then hides the dialog. */
  onConfirmClick?: () => void
  onCancelClick?: () => void
  onMaskClick?: () => void
  onCloseIconClick?: () => void
  hideCloseIcon?: Flag
  /** How far above the screen's edge the dialog comes to rest. */
  modalBottom?: number
  renderDialogTop?: () => ReactNode
  renderDialogContent?: () => ReactNode
  /** Draws `renderDialogContent` in the place of the texts. */
  contentReplaceAll?: Flag
}

export interface DialogHandle extends OverlayHandle {
  getModalWidth: () => number
}

interface Props {
  ref?: Ref<DialogHandle>
  dialogData: DialogData
}

const springing: Motion = {
  enter: { fade: { duration: 300, easing: Easing.linear }, spring: { speed: 20, bounciness: 8 } },
}

const { Panel, Header, Row, ButtonBox } = makeParts(tokens => ({
  Panel: view({
    flexShrink: 1,
    alignSelf: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  Header: view({ height: 16 }),
  Row: view(
    { flexDirection: 'row', alignSelf: 'center', gap: 12, width: '84%', paddingBottom: 24 },
    { full: { width: '100%', paddingHorizontal: 24 } },
  ),
  ButtonBox: view({ flex: 1 }),
}))
// Two buttons share the row evenly: their labels may come closer to the edges.
const roomy = { paddingHorizontal: 12 }

const getModalWidth = () => 0.9 * Dimensions.get('window').width

/** A card that springs up over the screen. Its caller keeps a reference, and opens and closes it by that. */
export function Dialog({ ref, dialogData }: Props) {
  const { confirmText, cancelText, renderDialogContent, modalBottom = 50 } = dialogData
  const [isShow, setShow] = useState(false)
  const [raised] = useState(modalBottom)
  const imgSize = useImageSize(dialogData)
  const hide = () => setShow(false)
  useImperativeHandle(ref, () => ({ show: () => setShow(true), hide, getModalWidth }))

  const { onConfirmClick = hide, onCancelClick = hide, onMaskClick = hide, onCloseIconClick = hide } = dialogData
  const { confirmType, cancelType, isFull } = dialogButtons(dialogData)
  return (
    <ModalPanel
      visible={isShow}
      motion={springing}
      travel={{ from: 200, to: -raised }}
      onPressMask={onMaskClick}
      hasCloser={!dialogData.hideCloseIcon || Boolean(confirmText || cancelText)}
    >
      <Panel style={{ width: getModalWidth(), marginTop: Math.max(0, raised) }}>
        {dialogData.hideCloseIcon ? null : (
          <>
            <Header />
            <CloseMark onPress={onCloseIconClick} />
          </>
        )}
        {dialogData.renderDialogTop?.()}
        {dialogData.contentReplaceAll && renderDialogContent ? (
          renderDialogContent()
        ) : (
          <DialogContent {...dialogData} imgSize={imgSize} />
        )}
        {confirmText || cancelText ? (
          <Row full={isFull}>
            {cancelText ? (
              <ButtonBox>
                <Button type={cancelType} style={roomy} onClick={onCancelClick}>
                  {cancelText}
                </Button>
              </ButtonBox>
            ) : null}
            {confirmText ? (
              <ButtonBox>
                <Button type={confirmType} style={roomy} onClick={onConfirmClick}>
                  {confirmText}
                </Button>
              </ButtonBox>
            ) : null}
          </Row>
        ) : null}
      </Panel>
    </ModalPanel>
  )
}

/** The size at which a picture fills the dialog's width. Until it is measured, or when that fails, it is a square. */
function useImageSize({ img, imgAutoHeight }: DialogData) {
  const [imgRatio, setRatio] = useState(1)

  useEffect(() => {
    if (!img || !imgAutoHeight) return
    let isCurrent = true
    Image.getSize(
      img,
      (width, height) => isCurrent && setRatio(height / width),
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [img, imgAutoHeight])

  if (!imgAutoHeight) return undefined
  const width = getModalWidth() - 48
  return { width, height: width * imgRatio }
}
