import { useState } from 'react';

/** Pages over a list that the caller holds: a growing beginning of it, or windowed, one page at a time. */
export function usePagination<Item>(items: readonly Item[], pageSize: number, windowed = false) {
  const [currentPage, setCurrentPage] = useState(1);
  const maxPage = Math.ceil(items.length / pageSize);

  return {
    currentPage,
    maxPage,
    nextPage: () => setCurrentPage((page) => Math.min(page + 1, maxPage)),
    prevPage: () => setCurrentPage((page) => Math.max(page - 1, 1)),
    jumpPage: (page: number) => setCurrentPage(Math.min(Math.max(page, 1), maxPage)),
    currentData: () => items.slice(windowed ? (currentPage - 1) * pageSize : 0, currentPage * pageSize),
  };
}
