/*
 * Serves the movies, their episodes and the place where a user stopped watching. There is one
 * watch record for a user and a movie: saving a place creates or updates it, the history lists
 * these records, and the movie's own fields read the place back from them. Guests can look at
 * movies but have no place or history.
 */
import { address, signedIn } from '../rules/caller';
import { commentsOn } from '../rules/comments';
import { badArguments, gone } from '../rules/errors';
import { onePage, page } from '../rules/paging';
import { isTied, tiesTo } from '../rules/ties';
import { timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { db, type Movie, type User } from '../state';

/**
 * Gives undefined if nothing was saved. That holds for a guest too, as records are stored for
 * signed-in users alone.
 */
const watchOf = (user: User | null, movie: Movie) =>
  db.movieWatches.list((watch) => watch.user === user && watch.movie === movie)[0];

/**
 * An empty keyword is part of any text, so a search without one finds all movies.
 */
const matches = ({ name, actors }: Movie, keyword: string) =>
  name.includes(keyword) || actors.includes(keyword);

export const movies: Resolvers = {
  Query: {
    movie: (_, { movie_id }) => db.movies.get(Number(movie_id)) ?? null,
    movies: (_, { keyword }) =>
      onePage(
        db.movies.list((movie) => matches(movie, keyword?.trim() ?? '')).sort((a, b) => b.hits - a.hits),
      ),
    showMovieHistory(_, paging, caller) {
      const user = signedIn(caller);
      const watches = db.movieWatches.list((watch) => watch.user === user);
      return page(
        watches.sort((a, b) => b.at - a.at),
        paging,
      );
    },
    shareMovie(_, { id }, caller) {
      const movie = db.movies.get(Number(id));
      return movie ? { title: movie.name, covers: [address(movie.cover, caller)] } : null;
    },
  },
  Mutation: {
    saveWatchProgress(_, { movie_id, series_index, progress }, caller) {
      const user = signedIn(caller);
      const movie = db.movies.get(movie_id);
      if (!movie) throw gone();
      // The blank check is needed because Number(' ') is 0; isFinite turns away words and
      // "Infinity".
      if (!progress?.trim() || !Number.isFinite(Number(progress))) throw badArguments();
      // The progress stays the text that was sent, so '7.25' comes back as '7.25'.
      const place = { series_index: series_index ?? 0, progress, at: Date.now() };
      const known = watchOf(user, movie);
      // Changing the known record keeps a movie from appearing twice in the history, and its new
      // time moves it to the front.
      if (known) Object.assign(known, place);
      else db.movieWatches.add({ user, movie, ...place });
      return true;
    },
  },
  Movie: {
    cover: ({ cover }, _, caller) => address(cover, caller),
    introduction: ({ description }) => description,
    region: ({ country }) => country,
    data: ({ episodes }, _, caller) =>
      episodes.map(({ name, video }) => ({ name, url: address(video.path, caller) })),
    count_series: ({ episodes }) => episodes.length,
    favorited: ({ id }, _, { user }) => isTied('favorite', user, 'movies', id),
    last_watch_series: (movie, _, { user }) => watchOf(user, movie)?.series_index ?? null,
    last_watch_progress: (movie, _, { user }) => watchOf(user, movie)?.progress ?? null,
    created_at: ({ createdAt }) => timeText(createdAt),
    count_comments: ({ id }) => commentsOn('movies', id).length,
    count_favorites: ({ id }) => tiesTo('favorite', 'movies', id).length,
  },
  MovieWatchRecord: { last_watch_time: ({ at }) => timeText(at) },
  FavoriteRecord: {
    // The target is an id within its own type, so without the check a favorite post 1 would show
    // as movie 1.
    movie: ({ type, target }) => (type === 'movies' ? (db.movies.get(target) ?? null) : null),
  },
};
