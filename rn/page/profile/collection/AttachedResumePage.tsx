/*
 * Loads the resume data and shows the attached file, if there is one, with a button to upload and
 * the projects below it. Each load that succeeds is compared with the step's own mark, so that the
 * two agree on whether a file exists. The event `resumeUploaded` finishes the step and raises a
 * counter, which makes the record load anew; the fresh data then runs through the same comparison.
 */
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { KTScrollView } from '@/components/list/KTScrollView'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { goUploadAttachedResume, resumeUploaded } from '@/page/job/resume/attachedResume'
import { ProjectExperienceSection } from '@/page/job/resume/ProjectExperienceSection'
import { type AttachedResume, isSupportedPreview, loadResumeData } from '@/page/job/resume/resumeData'
import { type StepProps, useStep } from '@/page/profile/edit/useStep'
import filePicture from '@/resource/job/resume/file.png'

interface Props extends StepProps {
  ping: (fields: { ping_type: string }) => void
}

const { Frame, Section, Picture, Title, Words, File, FileLines, FileName, FileState } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Section: view({ marginBottom: 8, padding: 20, backgroundColor: tokens['bg-card'] }),
  Picture: image({ alignSelf: 'center', width: 96, height: 96 }),
  Title: text({
    marginTop: 12,
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Words: text({
    marginTop: 4,
    marginBottom: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  File: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 20,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  FileLines: view({ flex: 1 }),
  FileName: text({ fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
  FileState: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A resume as a file, as one of the steps that complete a profile. */
export function AttachedResumePage({ ping, ...step }: Props) {
  const { isDone, mark: changeIsDone, finish } = useStep(step)
  // After another upload, the file of before is not the one that goes out: it is no stand-in for the new one.
  const [uploads, setUploads] = useState(0)
  // The counter is the record's filter, so 0 and 1 stand for different records. When the load
  // after an upload fails, the loader therefore offers a retry instead of the earlier file's name.
  const record = useRecord({ fetcher: () => loadResumeData(), filter: uploads })
  const { data } = record

  // Sent once on mount, before the data is there, so it says nothing of whether a file was found.
  const tellMounted = useEffectEvent(() => ping({ ping_type: 'ResumeDidMount' }))
  useEffect(() => tellMounted(), [])
  // Marks only a difference: a step that is done and a load that finds a file lead to no call.
  // Without this check each load would report the step again, and with it whatever the page does
  // on completion.
  const compare = useEffectEvent((hasFile: boolean) => {
    if (hasFile !== isDone) changeIsDone(hasFile)
  })
  // Waits for data, so a load that is pending or has failed leaves the mark as it was. A file
  // counts as present only when it has a name; an `attach2` with an empty `f_name` marks the step
  // as not done.
  useEffect(() => {
    if (data) compare(Boolean(data.attach2?.f_name))
  }, [data])

  const onOk = () => {
    finish()
    // Counts up from the latest value, so two uploads in quick succession still give two new
    // filters.
    setUploads(uploads => uploads + 1)
  }
  useBroadcast(resumeUploaded, onOk)
  const upload = useTapOnce(() => goUploadAttachedResume({ from: 'can_talk_collection' }))

  return (
    <Frame>
      <RecordLoader record={record}>
        {({ attach2, projects }) => (
          <KTScrollView>
            <Section>
              <Picture source={filePicture} />
              <Title accessibilityRole="header">附件简历</Title>
              <Words>{attach2?.f_name ? '招聘方会看到这份简历' : '上传后，求职成功率更高'}</Words>
              {attach2?.f_name ? <FileRow file={attach2} /> : null}
              <Button
                type={attach2?.f_name ? 'button_xl_block_gray_round' : 'button_xl_block_blue_round'}
                onClick={upload}
              >
                {attach2?.f_name ? '重新上传' : '上传附件简历'}
              </Button>
            </Section>
            {projects?.length ? (
              <Section>
                <ProjectExperienceSection projects={projects} />
              </Section>
            ) : null}
          </KTScrollView>
        )}
      </RecordLoader>
    </Frame>
  )
}

/**
 * Rounds up, so a small file never reads as 0 KB: 1 byte gives "1 KB · " and 1500 bytes give "2 KB
 * · ". A size that is absent, zero or negative gives an empty string, and the row shows the
 * preview hint alone.
 */
const inKilobytes = (size = 0) => (size > 0 ? `${Math.ceil(size / 1024)} KB · ` : '')

function FileRow({ file: { f_name, f_type, f_size } }: { file: AttachedResume }) {
  const { tokens } = useTheme()
  // One answer decides three things that must agree: whether the row can be pressed, which hint it
  // shows, and whether the arrow appears.
  const canPreview = isSupportedPreview(f_type, f_name)
  const preview = useTapOnce(() =>
    openNodePage('profile/my_resume', { from: 'can_talk_collection' }, { title: '附件简历' }),
  )
  return (
    <File disabled={!canPreview} onPress={preview}>
      <FileLines>
        <FileName numberOfLines={2}>{f_name}</FileName>
        <FileState>{`${inKilobytes(f_size)}${canPreview ? '点击预览' : '暂不支持预览'}`}</FileState>
      </FileLines>
      {canPreview ? <IconPicture kind="right" size={16} color={tokens['common-tertiary']} /> : null}
    </File>
  )
}
