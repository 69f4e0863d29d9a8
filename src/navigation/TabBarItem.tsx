/*
 * Draws one tab of the bar and remembers whether its member has pressed it yet. A press is written
 * to the store under the member's id and the icon's name, and the same record decides on the next
 * render whether the dot and the word "new" in the label are there. The pressable area stays in
 * place, while the drawing and the text inside it take the slide that the bar hands down.
 */
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { icons } from '@/components/icons/icons';
import { spokenRole } from '@/components/primitives/spokenRole';
import { Text } from '@/components/primitives/Text';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { bottomNavigationEnum } from './tabEnums';

const ICON_SIZE = 27;
const palette = colors.quarla.functional;

const drawings = {
  tag: { inactive: icons.primary.Search, active: icons.primary.SearchFill },
  cash: { inactive: icons.primary.Smiley, active: icons.primary.SmileyFill },
  present: { inactive: icons.primary.Dove, active: icons.primary.DoveFill },
  chat: { inactive: icons.primary.Inbox, active: icons.primary.InboxFill },
  maximize: { inactive: icons.primary.Maximize, active: icons.primary.MaximizeFill },
  parties: { inactive: icons.primary.StarlightDark, active: icons.primary.Starlight },
};

function drawingOf(name: string) {
  // Only own keys count, so a name such as 'toString' gets the maximize drawing like other unknown
  // names, and nothing from the prototype.
  return Object.hasOwn(drawings, name) ? drawings[name as keyof typeof drawings] : drawings.maximize;
}

/** A new member sees a dot on each tab until the first press, on this phone. */
function useNewTabDot(iconName: string) {
  const dispatch = useDispatch();
  const userId = useSelector((state: RootState) => state.user.user.userId ?? '');
  const isNewUser = useSelector((state: RootState) => state.user.status === 'NEW_USER');
  const clicks = useSelector((state: RootState) => state.homepage.initialTabClicks);

  const recordPress = () => {
    // Both levels are copied, since the store's object must not be changed in place. { a: { tag:
    // true } } becomes { a: { tag: true, chat: true } } when member a presses 'chat'. A member
    // without an entry starts empty, as spreading undefined adds nothing.
    const initialTabClicks = { ...clicks, [userId]: { ...clicks[userId], [iconName]: true as const } };
    dispatch({ type: 'SET_INITIAL_TAB_CLICK', initialTabClicks });
  };

  // A missing entry counts as not pressed. The CASH tab has no dot, whoever looks.
  const isNew = isNewUser && iconName !== bottomNavigationEnum.CASH && !clicks[userId]?.[iconName];
  return { isNew, recordPress };
}

interface Props {
  icon?: { name: string; type: string };
  text?: string;
  isActive: boolean;
  darkTheme: boolean;
  /** Where its drawing is while the bar slides in. */
  slide: ViewStyle['transform'];
  onPress: () => void;
}

export function TabBarItem(props: Props) {
  const { icon } = props;
  if (!icon?.name || !icon.type) return null;
  return <TabButton {...props} name={icon.name} />;
}

function TabButton({ name, text, isActive, darkTheme, slide, onPress }: Props & { name: string }) {
  const { isNew, recordPress } = useNewTabDot(name);
  const drawing = drawingOf(name);
  const Drawing = isActive ? drawing.active : drawing.inactive;
  const activeColor = darkTheme ? palette.white : palette.black_100;
  const color = isActive ? activeColor : palette.black_200;

  return (
    <Pressable
      style={styles.button}
      role={spokenRole('tab')}
      aria-selected={isActive}
      aria-label={isNew ? `${text}, new` : text}
      onPress={() => {
        // Runs for the active tab too, where the bar's onPress returns without navigating; the dot
        // goes all the same.
        recordPress();
        onPress();
      }}
    >
      <Animated.View style={[styles.drawing, { transform: slide }]}>
        <View style={styles.icon}>
          <Drawing style={{ width: ICON_SIZE, height: ICON_SIZE, color }} />
          {isNew && <View style={styles.dot} testID="new-tab-dot" />}
        </View>
        <Text style={[typo.label5, { color }]}>{text}</Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  drawing: { alignItems: 'center', paddingVertical: 8, gap: 6 },
  icon: { width: ICON_SIZE, height: ICON_SIZE, alignItems: 'center' },
  dot: {
    position: 'absolute',
    bottom: -5,
    height: 3,
    minWidth: 3,
    borderRadius: 3,
    backgroundColor: palette.blue,
  },
});
