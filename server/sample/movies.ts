/*
 * Builds movies out of videos already stored for posts, comments on the first one, and links some
 * posts to the movie that holds their video. Posts must therefore be there first, since videos are
 * found by path and not added.
 */
import { films } from '../content/films';
import { movieComments, movies } from '../content/movies';
import { DAY, HOUR } from '../rules/time';
import { db, type Video } from '../state';
import type { People } from './library';
import { addComment } from './talk';

/** Gathers videos that the posts have brought into movies, and leads some posts to theirs. */
export function addMovies(users: People) {
  const [official, , , , , , ...people] = users.values();
  const videoOf = (file: string) => db.videos.list(({ path }) => path === `/media/${file}.mp4`)[0] as Video;
  movies.forEach(({ text, films: files, year, country, score, ...movie }, index) => {
    // An episode takes its film's title, or a numbered name such as 第2集 for the second place when
    // no film matches.
    const episodes = files.map((file, place) => ({
      name: films.find((film) => film.file === file)?.title ?? `第${place + 1}集`,
      video: videoOf(file),
    }));
    // A movie of one episode lends it its own name.
    if (episodes.length === 1) episodes[0].name = movie.name;
    db.movies.add({
      ...movie,
      description: text,
      cover: episodes[0].video.cover ?? '',
      episodes,
      year: year ?? null,
      country: country ?? null,
      score: score ?? null,
      hits: 9800 - index * 640,
      user: index % 3 ? people[index] : official,
      createdAt: Date.now() - (60 - index) * DAY,
    });
  });

  const [first] = db.movies.values();
  movieComments.forEach((content, index) => {
    const at = Date.now() - (movieComments.length - index) * 7 * HOUR;
    addComment({
      type: 'movies',
      target: first.id,
      user: people[index % people.length],
      content,
      at,
      rank: index + 1,
    });
  });
  // A post shows its question or its movie.
  const asked = new Set(db.questions.list(({ video }) => !!video).map(({ video }) => video));
  // Ads and posts whose video belongs to a question are left out.
  db.posts
    .list(({ video, is_ad }) => !!video && !is_ad && !asked.has(video))
    .forEach((post, index) => {
      // Links every third of the remaining posts: indexes 0, 3, 6 and so on.
      if (index % 3) return;
      const holds = db.movies.list(({ episodes }) => episodes.some(({ video }) => video === post.video));
      // When several movies hold the video, the one stored last wins.
      post.movie = holds.at(-1) ?? null;
    });
}
