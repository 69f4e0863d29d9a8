import { UIManager } from 'react-native';

type Tell = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;

interface Question {
  element: HTMLElement;
  parent: HTMLElement;
  tell: Tell;
}

/** Where elements stand on the page. They share their ancestors, so that each of these is asked once. */
function placesOf() {
  const insides = new Map<Element, { left: number; top: number }>();
  const outside = { left: -window.scrollX, top: -window.scrollY };

  function insideOf(box: Element | null): { left: number; top: number } {
    if (!(box instanceof HTMLElement)) return outside;
    const known = insides.get(box);
    if (known) return known;
    const { left, top } = placeOf(box);
    const inside = {
      left: left + box.clientLeft - box.scrollLeft,
      top: top + box.clientTop - box.scrollTop,
    };
    insides.set(box, inside);
    return inside;
  }

  function placeOf(element: HTMLElement) {
    const around = insideOf(element.offsetParent);
    return { left: element.offsetLeft + around.left, top: element.offsetTop + around.top };
  }
  return placeOf;
}

/**
 * In a browser each picture, gradient and list row asks how large it has become, and the library answers them one by one: the
 * page is laid out anew whenever one of them has changed something, and every answer looks through all that lies around, which takes
 * an eighth of the time in which a list scrolls. Here all who ask in one moment are measured first, and then told.
 */
export function measureTogether(): void {
  let questions: Question[] = [];

  function answer(): void {
    const placeOf = placesOf();
    const answers = questions
      .filter(({ element, parent }) => element.isConnected && parent.isConnected)
      .map(({ element, parent, tell }) => {
        const [place, around] = [placeOf(element), placeOf(parent)];
        const { offsetWidth, offsetHeight } = element;
        return () =>
          tell(
            place.left - around.left,
            place.top - around.top,
            offsetWidth,
            offsetHeight,
            place.left,
            place.top,
          );
      });
    questions = [];
    for (const give of answers) {
      try {
        give();
      } catch (error) {
        // As if it had been alone: the others hear theirs all the same.
        reportError(error);
      }
    }
  }

  const measure = (element: HTMLElement | null, tell: Tell) => {
    const parent = element?.parentElement;
    if (!element || !parent) return;
    if (questions.length === 0) setTimeout(answer);
    questions.push({ element, parent, tell });
  };
  Object.assign(UIManager, { measure });
}
