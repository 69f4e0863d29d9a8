import type { ReactNode, Ref } from 'react';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { NavContentArticlesHeader } from './NavContentArticlesHeader';

export interface ArticlePageProps {
  /** Of the bar that comes when the article's own head has scrolled away. */
  title: string;
  showHeaderAfter?: number;
  /** What the whole page stands on. */
  backgroundColor?: string;
  ref?: Ref<SmartScrollHandle>;
  /** A `HomeArticleHeaderCard`, then the sections. */
  children?: ReactNode;
}

/** The frame of an article with a gradient head. What stands inside may use `useScrollIntoView`. */
export function ArticlePage({ title, showHeaderAfter, backgroundColor, ref, children }: ArticlePageProps) {
  return (
    <SmartScroll
      isScrollIntoView
      ref={ref}
      header={<NavContentArticlesHeader title={title} />}
      showHeaderAfter={showHeaderAfter}
      scrollIndicatorInsets={{ right: 1 }}
      contentContainerStyle={{ flexGrow: 1, backgroundColor }}
    >
      {children}
    </SmartScroll>
  );
}
