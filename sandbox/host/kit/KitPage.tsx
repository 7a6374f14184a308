/*
 * Shows components in their sample states, chosen by folder or by a word. The route gives the
 * first choice, and from then on the search field and folder buttons change it. Each change runs
 * `findSamples` again, and its answer is drawn as one card per component. Each state is drawn
 * behind its own guard.
 */
import { useEffect, useState } from 'react'
import { ScrollView, TextInput, View } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { type FoundSamples, findSamples, folders } from './findSamples'

const route = record({ folder: words, word: words })

/**
 * The second set of styles belongs to the prop of the same name: `active` for a folder and its
 * name, `inline` for a stage. An active folder swaps its colours, so both parts must get the same
 * `active` or the name would lose its contrast.
 */
const { Page, Search, Folders, Folder, FolderName, Card, Name, Names, State, StateName, Stage, Failed } = makeParts(
  tokens => ({
    Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
    Search: part(TextInput, {
      height: 36,
      marginHorizontal: 16,
      marginTop: 8,
      paddingHorizontal: 12,
      borderRadius: 8,
      fontSize: 14,
      color: tokens['common-primary'],
      backgroundColor: tokens['bg-card'],
    }),
    Folders: view({ flexDirection: 'row', flexWrap: 'wrap', padding: 12, gap: 8 }),
    Folder: touchable(
      {
        height: 28,
        paddingHorizontal: 12,
        justifyContent: 'center',
        borderRadius: 14,
        backgroundColor: tokens['bg-card'],
      },
      { active: { backgroundColor: tokens['common-primary'] } },
    ),
    FolderName: text({ fontSize: 13, color: tokens['common-secondary'] }, { active: { color: tokens['bg-card'] } }),
    Card: view({ marginBottom: 8, paddingVertical: 12, backgroundColor: tokens['bg-card'] }),
    Name: text({ paddingHorizontal: 16, fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
    Names: text({ paddingHorizontal: 16, fontSize: 12, color: tokens['common-tertiary'] }),
    State: view({ paddingTop: 12 }),
    StateName: text({ paddingHorizontal: 16, marginBottom: 6, fontSize: 12, color: tokens['common-tertiary'] }),
    Stage: view({ paddingHorizontal: 16 }, { inline: { flexDirection: 'row' } }),
    Failed: text({ fontSize: 13, color: tokens['common-red'] }),
  }),
)

/** Components in each of their states: `?folder=button` of the kit, `?folder=page/content/feed` of others, `?word=…`. */
export default function KitPage() {
  const query = useRoute(route)
  // The route counts only for the first render, since the state keeps its own value afterwards.
  // Without a folder in the route the first known one is taken, and an empty name if there is
  // none.
  const [folder, setFolder] = useState(query.folder ?? folders[0] ?? '')
  const [word, setWord] = useState(query.word ?? '')
  // Holds the last answer until the next one arrives, so the cards do not vanish while someone
  // types.
  const [found, setFound] = useState<FoundSamples[]>([])

  useEffect(() => {
    // Belongs to this run of the effect alone. If someone types "a" and then "ab", the cleanup
    // marks the first search as outdated, and its answer is dropped even if it comes last. Without
    // this, the cards could belong to a word that is no longer in the field.
    let isCurrent = true
    findSamples(folder, word).then(samples => isCurrent && setFound(samples))
    return () => {
      isCurrent = false
    }
  }, [folder, word])

  return (
    <Page>
      <TitleBar title="组件" />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Search
          value={word}
          onChangeText={setWord}
          placeholder="按名字查找"
          placeholderTextColor="#8A8D99"
          aria-label="按名字查找"
        />
        <Folders>
          {folders.map(name => (
            <Folder
              key={name}
              active={name === folder && !word}
              onPress={() => {
                // The word is cleared too, because no folder is marked as active while there is
                // one. React takes both changes into one render, so only one search starts.
                setWord('')
                setFolder(name)
              }}
            >
              <FolderName active={name === folder && !word}>{name.replace('page/', '')}</FolderName>
            </Folder>
          ))}
        </Folders>
        <View testID={found[0]?.folder}>
          {found.map(samples => (
            <SampleCard key={`${samples.folder}/${samples.name}`} {...samples} />
          ))}
        </View>
      </ScrollView>
    </Page>
  )
}

/**
 * Draws a component's name, its other names if it has any, and each state under its title. The
 * guard is around a single state, so one that fails to draw shows `画不出来` in its place while the
 * others remain. Component and state together name the guard, which tells the failed state from
 * the rest.
 */
const SampleCard = ({ name, alsoCalled = [], inline, states }: FoundSamples) => (
  <Card>
    <Name>{name}</Name>
    {alsoCalled.length > 0 && <Names>{alsoCalled.join('、')}</Names>}
    {Object.entries(states).map(([state, element]) => (
      <State key={state}>
        <StateName>{state}</StateName>
        <Stage inline={inline}>
          <RenderGuard name={`${name} ${state}`} renderError={() => <Failed>画不出来</Failed>}>
            {element}
          </RenderGuard>
        </Stage>
      </State>
    ))}
  </Card>
)
